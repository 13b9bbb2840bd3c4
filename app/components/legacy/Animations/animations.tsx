import { useMemo } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { getIsCoreApp } from '#/config/appConfig';
import { type AnimationName, getAnimation } from '#/config/pictures';
import { LottieView } from '#/platform/LottieView';
import type { AnimationDocument } from '#/platform/LottieView.types';
import { useTheme } from '#/theme/AppThemeProvider';
import { BRAND_COLOUR } from '#/theme/brandColour';
import { LegacyColorsAlt } from '#/theme/legacyColorsAlt';
import { setDefaultDimensions } from '#/theme/metrics';
import { rgbToHex } from '#/utils/colours';
import { FeatureIcons } from './featureIcons';

const getColorFilters = (layers: string[], color: string) =>
  layers.map((keypath) => ({ keypath, color }));

type SignProps = { style?: ViewStyle; color?: string };
type SignSource = { load: () => AnimationDocument; layers: string[] };

/** A sign that draws itself once, in the colour of its message. */
function Sign({ load, layers, style, color }: SignProps & SignSource) {
  const filters = useMemo(
    () => getColorFilters(layers, color ? rgbToHex(color) : BRAND_COLOUR),
    [layers, color],
  );
  return <LottieView source={load()} colorFilters={filters} style={setDefaultDimensions(style)} />;
}

const SIGN_LAYERS = ['Shape Layer 2', 'Shape Layer 1', 'Stroke 2', 'Stroke 3'];

const EXCLAMATION: SignSource = {
  load: () => require('../../../../assets/animations/exclamation.json'),
  layers: SIGN_LAYERS,
};
const INFORMATION: SignSource = {
  load: () => require('../../../../assets/animations/information.json'),
  layers: SIGN_LAYERS,
};
const SCHEDULE: SignSource = {
  load: () => require('../../../../assets/animations/schedule.json'),
  layers: ['Stroke', 'Arrow', 'Tick', 'Arrow head', 'Dots'],
};
const TICK: SignSource = {
  load: () => require('../../../../assets/animations/Success-tick.json'),
  layers: ['Stroke', 'Tick'],
};

export const ExclamationAnimation = (props: SignProps) => <Sign {...EXCLAMATION} {...props} />;
export const InformationAnimation = (props: SignProps) => <Sign {...INFORMATION} {...props} />;
export const ScheduleAnimation = (props: SignProps) => <Sign {...SCHEDULE} {...props} />;
export const TickAnimation = ({ color, ...props }: SignProps) => (
  <Sign {...TICK} {...props} color={color || LegacyColorsAlt.BRAND_PRIMARY} />
);

type SpinnerProps = { style?: ViewStyle; testID?: string };

const CIRCLES = ['animated circle', 'animated circle 2', 'animated circle 3'];

function Spinner({ load, style, testID }: SpinnerProps & Pick<SignSource, 'load'>) {
  const color = useTheme().colors['secondary.11'];
  const filters = useMemo(() => getColorFilters(CIRCLES, color), [color]);
  return (
    <LottieView
      source={load()}
      colorFilters={filters}
      style={setDefaultDimensions(style)}
      testID={testID}
      loop
      isWorkSign
    />
  );
}

const loadThin = () => require('../../../../assets/animations/loading.json');
const loadThick = () => require('../../../../assets/animations/loadingThick.json');

export const LoadingAnimation = (props: SpinnerProps) => <Spinner load={loadThin} {...props} />;
export const LoadingThickAnimation = (props: SpinnerProps) => (
  <Spinner load={loadThick} {...props} />
);

const LOADING_CHECK = {
  load: () => require('../../../../assets/animations/loadingCheck.json'),
  filters: getColorFilters(['Shape Layer 1', 'Shape Layer 2', 'Shape Layer 3'], BRAND_COLOUR),
};

export const LoadingCheckAnimation = ({ style, testID }: SpinnerProps) => (
  <LottieView
    source={LOADING_CHECK.load()}
    colorFilters={LOADING_CHECK.filters}
    style={{ aspectRatio: 3, ...style }}
    testID={testID}
    loop
    isWorkSign
  />
);

type PictureProps = { style?: ViewStyle };

/** Plays once and stays on its end; nothing when the edition has no such animation. */
function Picture({ name, style }: PictureProps & { name: AnimationName }) {
  const source = getAnimation(name);
  return source ? <LottieView source={source} style={setDefaultDimensions(style)} /> : null;
}

export const LostConnectionAnimation = ({ style }: PictureProps) => (
  <LottieView
    source={require('../../../../assets/animations/lostConnection.json')}
    style={setDefaultDimensions(style)}
  />
);

const TICK_GROUND = getColorFilters(['Background'], BRAND_COLOUR);

export function SmartChargeEnabledAnimation({ style }: PictureProps) {
  if (getIsCoreApp()) return <Picture name="tourGuideFirstSmartCharge" style={style} />;
  const source = getAnimation('tick');
  if (!source) return null;
  return (
    <LottieView source={source} colorFilters={TICK_GROUND} style={setDefaultDimensions(style)} />
  );
}

export const TurnOffSmartChargeAnimation = ({ style }: PictureProps) =>
  getIsCoreApp() ? (
    <LottieView
      source={require('../../../../assets/animations/turnOffSmartCharge.json')}
      style={setDefaultDimensions(style)}
    />
  ) : (
    <ExclamationAnimation style={style} />
  );

export const TurnOnSmartChargeAnimation = ({ style }: PictureProps) =>
  getAnimation('tourGuideSmartCharging') ? (
    <Picture name="tourGuideSmartCharging" style={style} />
  ) : (
    <View style={setDefaultDimensions(style)}>
      <Icon {...FeatureIcons.SMART_CHARGE_ICON} size="sizing.120" fill={BRAND_COLOUR} />
    </View>
  );
