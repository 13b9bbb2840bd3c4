import { useCallback, useContext, useMemo, useState } from 'react';
import type { ViewProps } from 'react-native';
import { type Edge, SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '#/components/Atoms/Box/Box';
import { CoverContext } from '#/components/Atoms/Box/cover';
import { FootContext } from '#/utils/hooks/foot';

const UPPER: Edge[] = ['top', 'left', 'right'];
const ALL: Edge[] = [...UPPER, 'bottom'];

/** How many there are of what is added, and taken away by the function that the adding returns. */
function useCount() {
  const [count, setCount] = useState(0);
  const add = useCallback(() => {
    setCount((before) => before + 1);
    return () => setCount((before) => before - 1);
  }, []);
  return [count, add] as const;
}

/**
 * A whole screen. Its lower edge belongs to the tabs or to the buttons that stick there, else to the
 * content that scrolls; only what neither scrolls nor sticks ends above the phone's own bar.
 */
export function ScreenFrame(props: ViewProps) {
  const { bottom } = useSafeAreaInsets();
  const hasFoot = useContext(FootContext) !== null && bottom > 0;
  const [buttons, addButtons] = useCount();
  const [scrollers, addScroller] = useCount();
  const [covers, addCover] = useCount();
  const inset = buttons > 0 ? 0 : bottom;
  const foot = useMemo(
    () => (hasFoot ? { inset, addButtons, addScroller } : null),
    [hasFoot, inset, addButtons, addScroller],
  );
  const cover = useMemo(() => ({ isCovered: covers > 0, addCover }), [covers, addCover]);
  const isTaken = !foot || buttons + scrollers > 0;
  return (
    <FootContext value={foot}>
      <CoverContext value={cover}>
        <Box
          as={SafeAreaView}
          edges={isTaken ? UPPER : ALL}
          flex={1}
          background="appBackground.fill"
          {...props}
        />
      </CoverContext>
    </FootContext>
  );
}
