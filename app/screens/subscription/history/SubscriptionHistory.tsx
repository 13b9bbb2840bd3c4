import { useSelector } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { LargeTitleNavBar } from '#/components/Organisms/LargeTitleNavBar/LargeTitleNavBar';
import { APP_CONFIG } from '#/config/appConfig';
import { BUILD_INFO, isStagingApp } from '#/config/build';
import { translate } from '#/i18n/translator';
import { deviceName, osVersion } from '#/platform/device';
import { subscriptionHistoryPayloadSelector } from '#/redux/subscriptions/slice';
import { openEmailClient } from '#/utils/mail';
import { SubscriptionHistoryList } from './SubscriptionHistoryList';

const handleNeedEmailClick = () =>
  openEmailClient({
    to: APP_CONFIG.EMAIL_SUPPORT,
    subject: translate('chargeSessionSummary.needHelp.emailTitle', { appName: APP_CONFIG.APP_ID }),
    body: translate('chargeSessionSummary.needHelp.emailBody', {
      model: deviceName,
      OS: osVersion,
      appVersion: BUILD_INFO.SEMVER_NUMBER,
      build: BUILD_INFO.BUILD_NUMBER,
      env: isStagingApp() ? 'Staging' : 'Live',
    }),
  });

/** All months that are over. */
export const SubscriptionHistory = () => (
  <ScreenFrame testID="screen-plan-history">
    <NavBar hasBackButton />
    <LargeTitleNavBar title={translate('planTab.seeAllHistory.title')} />
    <SubscriptionHistoryList history={useSelector(subscriptionHistoryPayloadSelector)} viewingAll />
    <StickyBottomNav withShadow={false}>
      <Button
        variant="outline"
        action="primary"
        label={translate('planTab.seeAllHistory.cta')}
        onPress={handleNeedEmailClick}
      />
    </StickyBottomNav>
  </ScreenFrame>
);
