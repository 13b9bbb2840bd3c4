import type { ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Box } from '#/components/Atoms/Box/Box';
import { useBelowCover } from '#/components/Atoms/Box/cover';
import { shadowTokens } from '#/components/Atoms/Box/shadowTokens';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { useButtonsAtFoot } from '#/utils/hooks/foot';
import { useBottomBar } from './bottomBars';

type StickyBottomNavProps = {
  children: ReactNode;
  withShadow?: boolean;
  /** Takes the remaining height and sits at its bottom. */
  shouldFillBottom?: boolean;
};

const SHADOW = {
  background: 'actionSheet.fill',
  ...shadowTokens('shadow.actionSheet.dropShadow'),
} as const;

/** The actions of a screen, at its bottom. */
export const StickyBottomNav = ({
  children,
  withShadow = true,
  shouldFillBottom = false,
}: StickyBottomNavProps) => {
  useButtonsAtFoot();
  return (
    <Box
      {...useBelowCover()}
      {...(shouldFillBottom && ({ flex: 1, justifyContent: 'flex-end' } as const))}
    >
      <Box
        as={SafeAreaView}
        edges={['bottom']}
        onLayout={useBottomBar()}
        width="100%"
        px="actionSheet.buttons.horizontalPadding"
        py="actionSheet.verticalPadding"
        {...(withShadow && SHADOW)}
      >
        <Stack gap="actionSheet.buttons.verticalGap">{children}</Stack>
      </Box>
    </Box>
  );
};
