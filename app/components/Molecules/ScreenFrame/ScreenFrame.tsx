import type { ViewProps } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Box } from '#/components/Atoms/Box/Box';

/** A whole screen. Its lower edge belongs to the tabs, or to the buttons that stick there. */
export const ScreenFrame = (props: ViewProps) => (
  <Box
    as={SafeAreaView}
    edges={['top', 'left', 'right']}
    flex={1}
    background="appBackground.fill"
    {...props}
  />
);
