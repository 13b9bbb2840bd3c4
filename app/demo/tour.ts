import { APP_CONFIG } from '#/config/appConfig';
import { type TranslationKey, translate } from '#/i18n/translator';
import { pctHeight } from '#/theme/metrics';
import { safeObjectValue } from '#/utils/safeObjectValue';

export const DemoToolTips = {
  WELCOME: 'Welcome',
  SMART_CHARGING: 'SmartCharging',
  BOOST_CHARGING: 'BoostCharging',
  HISTORY: 'History',
} as const;
type DemoToolTip = (typeof DemoToolTips)[keyof typeof DemoToolTips];

export type DemoModalInfo = {
  title: string;
  text: string;
  buttonText: string;
  nextInfo?: DemoToolTip;
  tailDirection?: 'up' | 'down';
  modalBoxTopMargin?: number;
};

type Step = {
  title: TranslationKey;
  text: TranslationKey;
  buttonText?: TranslationKey;
  nextInfo?: DemoToolTip;
  tailDirection?: 'up' | 'down';
  /** In percent of the window's height. */
  offset?: number;
};

const STEPS: Record<DemoToolTip, Step> = {
  Welcome: {
    title: 'dashboardScreen.welcomeTitle',
    text: 'dashboardScreen.welcomeText',
    nextInfo: DemoToolTips.SMART_CHARGING,
  },
  SmartCharging: {
    title: 'dashboardScreen.smartChargingTitle',
    text: 'dashboardScreen.smartChargingText',
    nextInfo: DemoToolTips.BOOST_CHARGING,
    tailDirection: 'up',
    offset: 10,
  },
  BoostCharging: {
    title: 'dashboardScreen.boostInfoTitle',
    text: APP_CONFIG.HIDE_GREEN
      ? 'dashboardScreen.boostInfoTextHideGreen'
      : 'dashboardScreen.boostInfoText',
    nextInfo: DemoToolTips.HISTORY,
    tailDirection: 'down',
    offset: -5,
  },
  History: {
    title: 'dashboardScreen.historyInfoTitle',
    text: 'dashboardScreen.historyInfoText',
    buttonText: 'dashboardScreen.historyInfoButtonTitle',
    tailDirection: 'down',
    offset: APP_CONFIG.CHARGE_LIMIT_ENABLED_IN_DEMO_MODE ? 30 : 10,
  },
};

/** One card of the demo's tour; null after the last. */
export function getDemoModalInfo(name?: string): DemoModalInfo | null {
  const step = name && safeObjectValue(STEPS, name);
  if (!step) return null;
  return {
    title: translate(step.title),
    text: translate(step.text),
    buttonText: translate(step.buttonText ?? 'Next'),
    nextInfo: step.nextInfo,
    tailDirection: step.tailDirection,
    modalBoxTopMargin: step.offset && pctHeight(step.offset),
  };
}

/** What the statistics say first when they open in the demo. */
export const getStatsModalInfo = () => ({
  title: translate('statsScreen.modalTitle'),
  text: translate('statsScreen.demoModalText'),
  buttonTitle: translate('statsScreen.demoModalButtonTitle'),
});
