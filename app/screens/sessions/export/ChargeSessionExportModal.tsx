import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { LiveRegion } from '#/components/Atoms/LiveRegion/LiveRegion';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { LoadingAnimation } from '#/components/legacy/Animations/animations';
import { BottomModal } from '#/components/legacy/BottomModal/BottomModal';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { getPlainText } from '#/components/Molecules/HTMLView/parseMarkup';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { LoadingSign } from '#/components/Molecules/LoadingSign/LoadingSign';
import { APP_CONFIG } from '#/config/appConfig';
import { type AnimationName, getAnimation } from '#/config/pictures';
import { getRangeLastMonth, getRangeThisMonth } from '#/i18n/dateRanges';
import { formatMonthTo } from '#/i18n/formats';
import { type TranslationKey, translate } from '#/i18n/translator';
import { openInbox } from '#/platform/inbox';
import { LottieView } from '#/platform/LottieView';
import {
  type ChargingSessionCheckState,
  chargingSessionCheckRequest,
  chargingSessionCheckReset,
  chargingSessionCheckSelector,
  chargingSessionExportRequest,
  chargingSessionExportReset,
  chargingSessionExportSelector,
  type ExportRange,
} from '#/redux/chargingSessionExport/slice';
import { getUserTimezoneName, userEmailSelector } from '#/redux/userProfile/slice';
import { pctWidth } from '#/theme/metrics';
import { sendAway } from '#/utils/hooks/useReturn';
import { openEmailClient } from '#/utils/mail';
import { isUnanswered } from '#/utils/rest/errors';
import { useAppRating } from '../../appRating/useAppRating';

type RangeItem = ExportRange & { title: string; subtitle?: string };

/** The ranges in which there is something to send. */
export function getRangeItemConfig(
  check: ChargingSessionCheckState,
  zone?: string | null,
): RangeItem[] {
  const thisMonth = getRangeThisMonth(zone);
  const lastMonth = getRangeLastMonth(zone);
  const describe = ({ fromDate, toDate }: typeof thisMonth) => ({
    subtitle: formatMonthTo(toDate),
    fromDate: fromDate.toISOString(),
    toDate: toDate.toISOString(),
  });
  const items: [boolean | undefined, RangeItem][] = [
    [
      check.hasSessionsThisMonth,
      {
        rangeType: 'this_month',
        title: translate('chargeSessionExport.thisMonth'),
        ...describe(thisMonth),
      },
    ],
    [
      check.hasSessionsLastMonth,
      {
        rangeType: 'last_month',
        title: translate('chargeSessionExport.lastMonth'),
        ...describe(lastMonth),
      },
    ],
    [
      check.hasSessionsAllTime,
      { rangeType: 'all_time', title: translate('chargeSessionExport.allTime') },
    ],
  ];
  return items.filter(([isShown]) => isShown).map(([, item]) => item);
}

const HEADING = {
  color: 'text.subtitle.fill',
  textAlign: 'center',
  ...fontTokens('text.subHeading.semibold'),
} as const;
const CENTRED = {
  p: HEADING,
  span: { variant: 'body.semibold', textAlign: 'center' },
} as const;

const Loading = ({ title }: { title: TranslationKey }) => (
  <LiveRegion text={translate(title)} alignItems="center" gap="16" py="24" aria-busy>
    <LoadingAnimation style={{ width: 108 }} />
    <Text {...HEADING}>{translate(title)}</Text>
  </LiveRegion>
);

function Ranges() {
  const dispatch = useDispatch();
  const check = useSelector(chargingSessionCheckSelector);
  const email = useSelector(userEmailSelector) ?? '';
  const zone = useSelector(getUserTimezoneName);
  return (
    <Box gap="16">
      <Text variant="title.xs" textAlign="center" accessibilityRole="header">
        {translate('chargeSessionExport.title')}
      </Text>
      <HTMLView
        value={translate('chargeSessionExport.description', { email })}
        textPropOverrides={{ ...CENTRED, p: { variant: 'body.regular', textAlign: 'center' } }}
      />
      <Box>
        {getRangeItemConfig(check, zone).map(({ title, subtitle, ...range }) => (
          <ListItem
            key={range.rangeType}
            title={title}
            subtitle={subtitle}
            trailingComponent={<Icon set="regular" name="ChevronRight" />}
            onPress={() => dispatch(chargingSessionExportRequest(range))}
            testID={`export-${range.rangeType}`}
          />
        ))}
      </Box>
      <Text variant="footnote.body" textAlign="center">
        {translate('chargeSessionExport.info')}
      </Text>
    </Box>
  );
}

type GenericViewProps = {
  animation: AnimationName;
  title: string;
  description: string;
  button: string;
  onPress: () => void;
};

/** How it ended, and what can be done next. */
export function GenericView({ animation, title, description, button, onPress }: GenericViewProps) {
  const source = getAnimation(animation);
  const writeToSupport = () =>
    openEmailClient({
      to: APP_CONFIG.EMAIL_SUPPORT,
      subject: translate('chargeSessionExport.emailSubject'),
      body: '',
    });
  return (
    <Box gap="16">
      {source && (
        <Box alignItems="center">
          <LottieView source={source} style={{ width: pctWidth(50), aspectRatio: 1 }} loop />
        </Box>
      )}
      <LiveRegion text={`${getPlainText(title)} ${description}`} gap="16">
        <HTMLView value={title} textPropOverrides={CENTRED} />
        <Text variant="body.regular" textAlign="center">
          {description}
        </Text>
      </LiveRegion>
      <Box gap="8">
        <Button variant="filled" action="primary" label={button} onPress={onPress} />
        <Button
          variant="text"
          action="primary"
          label={translate('chargeSessionExport.contactSupport')}
          onPress={writeToSupport}
        />
      </Box>
    </Box>
  );
}

/** A missing connection is nothing that the support team could help with. */
const getErrorTexts = (error: unknown) =>
  isUnanswered(error)
    ? {
        title: `<p>${translate('connectionError.title')}</p>`,
        description: translate('connectionError.subtitle'),
      }
    : {
        title: translate('chargeSessionExport.titleError'),
        description: translate('chargeSessionExport.descriptionError'),
      };

type Screen = 'LOADING_CHECK' | 'LOADING_EXPORT' | 'SUCCESS' | 'ERROR' | 'DEFAULT' | 'NO_HISTORY';

function useExportScreen(): Screen {
  const check = useSelector(chargingSessionCheckSelector);
  const sending = useSelector(chargingSessionExportSelector);
  if (check.fetching) return 'LOADING_CHECK';
  if (sending.fetching) return 'LOADING_EXPORT';
  if (sending.success) return 'SUCCESS';
  if (check.error || sending.error) return 'ERROR';
  return check.hasSessionsAllTime ? 'DEFAULT' : 'NO_HISTORY';
}

function Content({ screen, close }: { screen: Screen; close: () => void }) {
  const dispatch = useDispatch();
  const check = useSelector(chargingSessionCheckSelector);
  const sending = useSelector(chargingSessionExportSelector);
  const email = useSelector(userEmailSelector) ?? '';
  switch (screen) {
    case 'LOADING_CHECK':
      return (
        <Box alignItems="center" py="24">
          <LoadingSign style={{ width: 108 }} />
        </Box>
      );
    case 'LOADING_EXPORT':
      return <Loading title="chargeSessionExport.titleLoading" />;
    case 'DEFAULT':
      return <Ranges />;
    case 'SUCCESS':
      return (
        <GenericView
          animation="exportSuccess"
          title={translate('chargeSessionExport.titleSuccess', { email })}
          description={translate('chargeSessionExport.descriptionSuccess')}
          button={translate('chargeSessionExport.buttonTitleSuccess')}
          onPress={() => sendAway(openInbox)}
        />
      );
    case 'ERROR':
      return (
        <GenericView
          animation="exportError"
          {...getErrorTexts(check.error ?? sending.error)}
          button={translate('chargeSessionExport.buttonTitleError')}
          // After a failed export the ranges show again.
          onPress={() =>
            dispatch(check.error ? chargingSessionCheckRequest() : chargingSessionExportReset())
          }
        />
      );
    case 'NO_HISTORY':
      return (
        <GenericView
          animation="exportGeneric"
          title={translate('chargeSessionExport.titleGeneric')}
          description={translate('chargeSessionExport.descriptionGeneric')}
          button={translate('chargeSessionExport.gotIt')}
          onPress={close}
        />
      );
  }
}

type ChargeSessionExportModalProps = { visible: boolean; closeModal: () => void };

/** Has a report of the sessions sent to the user's address. */
export function ChargeSessionExportModal({ visible, closeModal }: ChargeSessionExportModalProps) {
  const dispatch = useDispatch();
  const screen = useExportScreen();
  const { requestAppRating } = useAppRating();
  const close = () => {
    if (screen === 'SUCCESS') requestAppRating();
    dispatch(chargingSessionExportReset());
    dispatch(chargingSessionCheckReset());
    closeModal();
  };
  return (
    <BottomModal visible={visible} closeModal={close} withCloseIcon testID="export-modal">
      <Content screen={screen} close={close} />
    </BottomModal>
  );
}
