import { useEffect, useRef, useState } from 'react';
import { announce } from '#/platform/announce';
import { Box, type BoxProps } from '../Box/Box';
import { Text } from '../Text/Text';

type LiveRegionProps = BoxProps & {
  /** What is said on iPhones, which know no live regions. */
  text?: string;
  /** Whether it is also said when it appears; else only its changes are. */
  isNews?: boolean;
};

/** What comes and changes in here is read aloud. */
export function LiveRegion({ text, isNews = true, children, ...props }: LiveRegionProps) {
  const said = useRef(isNews ? undefined : text);
  // Android and browsers read what comes into a region, not what it brings along.
  const [isThere, setIsThere] = useState(!isNews);
  useEffect(() => setIsThere(true), []);
  useEffect(() => {
    if (text && text !== said.current) announce(text);
    said.current = text;
  }, [text]);
  return (
    // Android would leave out a view that draws nothing, and the region with it.
    <Box aria-live="polite" collapsable={false} {...props}>
      {isThere && children}
    </Box>
  );
}

/** Says what is drawn without words. On iPhones it is no stop of its own. */
export const SpokenNews = ({ text }: { text: string }) => (
  <LiveRegion
    text={text}
    position="absolute"
    width={1}
    height={1}
    overflow="hidden"
    accessibilityElementsHidden
  >
    <Text>{text}</Text>
  </LiveRegion>
);
