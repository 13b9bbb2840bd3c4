import { memo } from 'react';
import { View } from 'react-native';
import { pctHeight, pctWidth } from '#/theme/metrics';
import { addOpacity } from '#/utils/colours';
import { LoadingAnimation } from '../Animations/animations';

type LoadingOverlayProps = { visible?: boolean; testID?: string; zIndex?: number };

/** Covers its parent while something is under way. */
export const LoadingOverlay = memo(({ visible, testID, zIndex }: LoadingOverlayProps) =>
  visible ? (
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
      <LoadingAnimation style={{ width: pctWidth(30), marginBottom: pctHeight(5) }} />
    </View>
  ) : null,
);
