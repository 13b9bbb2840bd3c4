import { Image } from 'react-native';
import { images } from '#/config/pictures';

export const EaseeLogo = () =>
  images.easeeLogo && (
    <Image
      source={images.easeeLogo}
      style={{ width: '50%', height: 90 }}
      resizeMode="contain"
      accessibilityLabel="Easee"
    />
  );
