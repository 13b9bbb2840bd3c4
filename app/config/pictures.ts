import type { ImageSourcePropType } from 'react-native';
import type { AnimationDocument } from '#/platform/LottieView.types';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { APP_CONFIG, getIsCoreApp } from './appConfig';
import type { EditionPicture } from './editions/types';

/** The bundler takes each picture in the brand's colours. */
const pictures = {
  AUFlag: require('../../assets/images/general/onboarding/AUFlag.png'),
  UKFlag: require('../../assets/images/general/onboarding/UKFlag.png'),
  UKFlagWhite: require('../../assets/images/general/onboarding/UKFlagWhite.png'),
  USFlag: require('../../assets/images/general/onboarding/USFlag.png'),
  addMultipleEvs: require('../../assets/images/orvane/multipleEVs/addMultipleEVs.png'),
  carPoint: require('../../assets/images/orvane/onboarding/carPoint.png'),
  carSetup: require('../../assets/images/orvane/smartCharge/carSetup.png'),
  chargePointLogo: require('../../assets/images/general/evse/chargepoint/chargePointLogo.png'),
  charger: require('../../assets/images/orvane/onboarding/charger.png'),
  closeAccountInProgress: require('../../assets/images/orvane/closeAccount/closeAccountInProgress.png'),
  closeAccountRequest: require('../../assets/images/orvane/closeAccount/closeAccountRequest.png'),
  connectGeneric: require('../../assets/images/orvane/onboarding/connectBeta.png'),
  connectTesla: require('../../assets/images/orvane/onboarding/connectTesla.png'),
  easeeLogo: require('../../assets/images/general/evse/easee/easeeLogo.png'),
  electricCar: require('../../assets/images/orvane/onboarding/electricCar.png'),
  evCar: require('../../assets/images/orvane/vehicle/evCar.png'),
  greenSchedule: require('../../assets/images/orvane/smartCharge/greenSchedule.png'),
  iconPlaceholder: require('../../assets/images/general/onboarding/loading-placeholder.png'),
  landingImage1: require('../../assets/images/orvane/onboarding/landing1.png'),
  landingImage2: require('../../assets/images/orvane/onboarding/landing2.png'),
  landingImage3: require('../../assets/images/orvane/onboarding/landing3.png'),
  landingImage4: require('../../assets/images/orvane/onboarding/landing4.png'),
  landingImage5: require('../../assets/images/orvane/onboarding/landing5.png'),
  logoNavBar: require('../../assets/images/orvane/logo/LogoNavBar.png'),
  makerLogo: require('../../assets/images/general/logo/maker.png'),
  magnifier: require('../../assets/images/orvane/onboarding/magnifying-glass.png'),
  multipleEvs: require('../../assets/images/orvane/multipleEVs/multipleEVs.png'),
  payPal: require('../../assets/images/orvane/rewards/PayPal.png'),
  piggyBank: require('../../assets/images/orvane/onboarding/piggyBank.png'),
  piggyBankNoSavings: require('../../assets/images/orvane/sessionSummary/piggyBankNoSavings.png'),
  piggyBankSavings: require('../../assets/images/orvane/sessionSummary/piggyBankSavings.png'),
  piggySavings: require('../../assets/images/orvane/smartCharge/piggySavings.png'),
  present: require('../../assets/images/orvane/rewards/present.png'),
  presentNoPoints: require('../../assets/images/orvane/sessionSummary/presentGrey.png'),
  presentPoints: require('../../assets/images/orvane/sessionSummary/present.png'),
  privacyConsentSlide1: require('../../assets/images/orvane/rewards/consent/giftInHands.png'),
  privacyConsentSlide2: require('../../assets/images/orvane/rewards/consent/illustrationGreenCommunity.png'),
  privacyConsentSlide3: require('../../assets/images/orvane/rewards/consent/balance.png'),
  privacyConsentSlide4: require('../../assets/images/orvane/rewards/consent/planet.png'),
  programConfigError: require('../../assets/images/general/onboarding/programConfigError.png'),
  rewardsCoffeeBanner: require('../../assets/images/orvane/rewards/CoffeeBanner.png'),
  smartChargingOff: require('../../assets/images/orvane/smartCharge/smartChargingOff.png'),
  smartChargingOn: require('../../assets/images/orvane/smartCharge/smartChargingOn.png'),
  smartenItSticker: require('../../assets/images/general/evse/smartenit/smartenit.png'),
  solar1: require('../../assets/images/orvane/solar/solar1.png'),
  solar2: require('../../assets/images/orvane/solar/solar2.png'),
  solar3: require('../../assets/images/orvane/solar/solar3.png'),
  solar4: require('../../assets/images/orvane/solar/solar4.png'),
  solar5: require('../../assets/images/orvane/solar/solar5.png'),
  solarSunny: require('../../assets/images/orvane/solar/solar-sunny.png'),
  sunnyIntervals: require('../../assets/images/orvane/sessionSummary/sunnyIntervals.png'),
  sunshine: require('../../assets/images/orvane/smartCharge/sunshine.png'),
  supplierDetails: require('../../assets/images/orvane/onboarding/supplierDetails.png'),
  tariff: require('../../assets/images/orvane/smartCharge/tariff.png'),
  tariffSetupImage: require('../../assets/images/orvane/onboarding/landing1.png'),
  testTube: require('../../assets/images/orvane/onboarding/testTube.png'),
  tick: require('../../assets/images/orvane/solar/tick.png'),
  trickleCharge: require('../../assets/images/orvane/newFeatures/trickleCharge.png'),
  turnOnPushNotifications: require('../../assets/images/orvane/pushNotifications/turnOnPushNotifications.png'),
  unsupported: require('../../assets/images/orvane/onboarding/unsupported.png'),
  venmo: require('../../assets/images/orvane/rewards/venmo.png'),
  wallboxSerial: require('../../assets/images/orvane/onboarding/wallboxSerial.png'),
  welcome: require('../../assets/images/orvane/onboarding/welcome.png'),
  worldFlag: require('../../assets/images/general/onboarding/worldFlag.png'),
  worldHeating: require('../../assets/images/orvane/sessionSummary/worldHeating.png'),
  worldInHands: require('../../assets/images/orvane/smartCharge/worldInHands.png'),
  zaptecSerial: require('../../assets/images/orvane/onboarding/zaptecSerial.png'),
} satisfies Record<string, ImageSourcePropType>;

export type PictureName = keyof typeof pictures | EditionPicture;

/**
 * The pictures by name. A screen asks for a name and decides itself what to show when there is none,
 * so the table is read as one that may lack any.
 */
export const images: { readonly [Name in PictureName]?: ImageSourcePropType } = {
  ...pictures,
  ...APP_CONFIG.PICTURES,
};

type Load = () => AnimationDocument;

/** Each is read when it is first played. */
const animations = {
  OffpeakIncentives: () => require('../../assets/animations/OffpeakIncentives.json'),
  OffPeakIncentivesTarget: () => require('../../assets/animations/OffPeakIncentivesTarget.json'),
  OffPeakIncentivesTargetSuccess: () =>
    require('../../assets/animations/OffPeakIncentivesTargetSuccess.json'),
  carSetup: () => require('../../assets/animations/carSetup.json'),
  carSetupFailure: () => require('../../assets/animations/carSetupFailure.json'),
  charger: () => require('../../assets/animations/charger.json'),
  chargerLookup: () => require('../../assets/animations/chargerLookup.json'),
  chargerPending: () => require('../../assets/animations/chargerPending.json'),
  chargerSuccess: () => require('../../assets/animations/chargerSuccess.json'),
  chargerUnsupported: () => require('../../assets/animations/chargerUnsupported.json'),
  exportError: () => require('../../assets/animations/exportError.json'),
  exportGeneric: () => require('../../assets/animations/exportGeneric.json'),
  exportSuccess: () => require('../../assets/animations/exportSuccess.json'),
  friendPlane: () => require('../../assets/animations/friendPlane.json'),
  loadingCheck: () => require('../../assets/animations/loadingCheck.json'),
  locationSuccess: () => require('../../assets/animations/locationSuccess.json'),
  rewards: () => require('../../assets/animations/rewards.json'),
  solarSuccess: () => require('../../assets/animations/solarSuccess.json'),
  tariffSuccess: () => require('../../assets/animations/tariffSuccess.json'),
  tick: () => require('../../assets/animations/tick.json'),
  tourGuideFirstSmartCharge: () =>
    require('../../assets/animations/tourGuideFirstSmartCharge.json'),
  tourGuideSmartCharging: () => require('../../assets/animations/tourGuideSmartCharging.json'),
  loadingSpinner: () => require('../../assets/animations/loading.json'),
} satisfies Record<string, Load>;

export type AnimationName = keyof typeof animations;

/** The client editions show simpler ones in the place of those that carry our own look. */
const clientAnimations: Partial<Record<AnimationName, Load>> = {
  carSetup: animations.tick,
  locationSuccess: animations.tick,
  tariffSuccess: animations.tick,
  chargerLookup: () => require('../../assets/animations/stillMagnifier.json'),
  chargerPending: () => require('../../assets/animations/stillTick.json'),
  chargerSuccess: () => require('../../assets/animations/stillTick.json'),
  chargerUnsupported: () => require('../../assets/animations/stillExclamation.json'),
};

const shown: Record<AnimationName, Load> = getIsCoreApp()
  ? animations
  : { ...animations, ...clientAnimations };

/** The animation of this name, if there is one. */
export const getAnimation = (name: AnimationName) => safeObjectValue(shown, name)?.();
