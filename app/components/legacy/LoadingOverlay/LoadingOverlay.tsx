import { memo, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { useCover } from '#/components/Atoms/Box/cover';
import { LoadingSign } from '#/components/Molecules/LoadingSign/LoadingSign';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { pctHeight, pctWidth } from '#/theme/metrics';
import { addOpacity } from '#/utils/colours';

type LoadingOverlayProps = { visible?: boolean; testID?: string; zIndex?: number };

/** What follows a press covers the screen anew; a screen may also open covered, with news to read. */
function useNewAttempt(visible: boolean) {
  const wasVisible = useRef(visible);
  useLayoutEffect(() => {
    if (visible && !wasVisible.current) SnackbarProvider.hideFailure();
    wasVisible.current = visible;
  }, [visible]);
}

/** Covers its parent while something is under way, from fingers, keys and screen readers. */
export const LoadingOverlay = memo(({ visible = false, testID, zIndex }: LoadingOverlayProps) => {
  useNewAttempt(visible);
  useCover(visible);
  if (!visible) return null;
  return (
    <View
      testID={testID}
      style={{
        position: 'absolute',
        top: 0,
        right: 0,
        bottom: 0,
        left: 0,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: addOpacity('LIGHT_BACKGROUND', 0.9),
        elevation: 1000,
        zIndex: zIndex || 1000,
      }}
    >
      <LoadingSign style={{ width: pctWidth(30), marginBottom: pctHeight(5) }} />
    </View>
  );
});
