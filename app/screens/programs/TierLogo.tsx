import { SvgUri } from 'react-native-svg';

const SIZE = 72;

/** A logo that can't be loaded is left out. */
const leaveOut = () => {};

export const TierLogo = ({ uri }: { uri?: string }) =>
  uri ? (
    <SvgUri uri={uri} width={SIZE} height={SIZE} onError={leaveOut} testID="logo-tier" />
  ) : null;
