import { type TranslationKey, translate } from '#/i18n/translator';
import { safeObjectValue } from '#/utils/safeObjectValue';
import type { TourTarget } from './tourTargets';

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
  /** What the card's tail points at, and from which side. */
  target?: TourTarget;
  tailDirection?: 'up' | 'down';
};

type Step = {
  title: TranslationKey;
  text: TranslationKey;
  buttonText?: TranslationKey;
  nextInfo?: DemoToolTip;
  target?: TourTarget;
  tailDirection?: 'up' | 'down';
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
    target: 'mode',
    tailDirection: 'up',
  },
  BoostCharging: {
    title: 'dashboardScreen.boostInfoTitle',
    text: 'dashboardScreen.boostInfoText',
    nextInfo: DemoToolTips.HISTORY,
    target: 'boost',
    tailDirection: 'down',
  },
  History: {
    title: 'dashboardScreen.historyInfoTitle',
    text: 'dashboardScreen.historyInfoText',
    buttonText: 'dashboardScreen.historyInfoButtonTitle',
    target: 'history',
    tailDirection: 'down',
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
    target: step.target,
    tailDirection: step.tailDirection,
  };
}

/** What the statistics say first when they open in the demo. */
export const getStatsModalInfo = () => ({
  title: translate('statsScreen.modalTitle'),
  text: translate('statsScreen.demoModalText'),
  buttonTitle: translate('statsScreen.demoModalButtonTitle'),
});
