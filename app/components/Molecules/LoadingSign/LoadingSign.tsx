import { View, type ViewStyle } from 'react-native';
import { LiveRegion } from '#/components/Atoms/LiveRegion/LiveRegion';
import { LoadingAnimation } from '#/components/legacy/Animations/animations';
import { translate } from '#/i18n/translator';

/** Stands where something is on its way, and says so. */
export const LoadingSign = ({ style }: { style?: ViewStyle }) => (
  <LiveRegion text={translate('Loading')}>
    <View accessible accessibilityRole="progressbar" accessibilityLabel={translate('Loading')}>
      <LoadingAnimation style={style} />
    </View>
  </LiveRegion>
);
