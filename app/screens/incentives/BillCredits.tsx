import { useCallback, useEffect, useState } from 'react';
import { Modal } from 'react-native';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { Text } from '#/components/Atoms/Text/Text';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { ListItem1 } from '#/components/legacy/ListItem1/ListItem1';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { ModalOverlay } from '#/components/legacy/ModalOverlay/ModalOverlay';
import { ErrorMessage } from '#/components/Molecules/ErrorMessage/ErrorMessage';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { SectionList } from '#/components/Molecules/ScreenFrame/scrollers';
import { APP_CONFIG, getEmailSupportAddress, isHallixApp } from '#/config/appConfig';
import { formatCurrency } from '#/i18n/currency';
import { getMonthFrom, inZone } from '#/i18n/dates';
import { asHeading, formatKWh, formatPricePerKWh } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { billCreditsClearError, billCreditsRequest } from '#/redux/billCredits/slice';
import type { BillCreditsMonth } from '#/redux/billCredits/types';
import { clearRewardError, getRewardsBalance } from '#/redux/rewards/slice';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { getBillCredits } from '#/redux/viewData';
import { LegacyColors } from '#/theme/legacyColors';
import { getBillCreditsPopUpVisible, setBillCreditsPopUpVisible } from '#/utils/devicePreferences';
import { useLoadWhenShown } from '#/utils/hooks/useLoadWhenShown';
import { openEmailClient } from '#/utils/mail';
import { useOpenDialog } from '#/utils/openDialogs';
import { getErrorMessage } from '#/utils/validators';
import { useAppRating, useCanStartAppRatingFlow } from '../appRating/useAppRating';

const ICON = APP_CONFIG.CURRENCY === 'USD' ? 'CircleDollar' : 'CircleSterling';
const BONUS = APP_CONFIG.ENROLLMENT_INCENTIVE_AMOUNT;

/** In cents per kWh; energy is worth more in the summer. */
const getRate = (month: number) => (month >= 5 && month <= 8 ? 5 : 3);

/** The energy that a month's credit stands for, in whole cents and kWh. */
export function getEnergyOf({ date, credit }: Pick<BillCreditsMonth, 'date' | 'credit'>) {
  const rate = getRate(getMonthFrom(date).month());
  const energy = Math.floor(Math.round(credit * 100) / rate);
  return `${formatKWh(energy)} • ${formatPricePerKWh(rate / 100, 'USD', true)}`;
}

const Separator = () => <Box height={1} mx="8" background={LegacyColors.LIGHT_BACKGROUND} />;

const IconItem = ({ title, value }: { title: string; value: string }) => (
  <Box direction="row" alignItems="center" gap="16" p="16">
    <Icon set="regular" name={ICON} size="sizing.56" fill={LegacyColors.BRAND_PRIMARY} />
    <Box flex={1}>
      <SubHeading numberOfLines={1}>{title}</SubHeading>
      <Text variant="title.md" numberOfLines={1} testID="text-bill-credits-total">
        {value}
      </Text>
    </Box>
  </Box>
);

const HistoryPlaceholder = () => (
  <Box m="16" p="24" borderWidth={1} borderColor="neutral.7" style={{ borderStyle: 'dashed' }}>
    <SubHeading textAlign="center">
      {translate('billCreditsScreen.historyPlaceholderTitle')}
    </SubHeading>
    <Text variant="body.regular" textAlign="center">
      {translate('billCreditsScreen.historyPlaceholderText')}
    </Text>
  </Box>
);

const HistoryFooterList = ({ bonus }: { bonus: number }) => (
  <>
    <Separator />
    <ListItem1
      titleBody={translate('billCreditsScreen.enrollmentIncentive')}
      unitTitle={translate('billCreditsScreen.enrollmentAmount', {
        amount: formatCurrency(bonus, APP_CONFIG.CURRENCY, false, 2),
      })}
    />
    <Separator />
  </>
);

const writeToSupport = () =>
  openEmailClient({
    to: getEmailSupportAddress(),
    subject: translate('billCreditsScreen.emailSubject'),
    body: translate('billCreditsScreen.emailBody'),
  });

type HeaderProps = { total: string; onHelp: () => void };

const ListTop = ({ total, onHelp }: HeaderProps) => (
  <>
    <Box direction="row" alignItems="center" justifyContent="space-between" gap="8" px="16" pt="24">
      <Text variant="title.md" accessibilityRole="header" shrink={1}>
        {translate('billCreditsScreen.title')}
      </Text>
      <IconButton onPress={onHelp} label={translate('Help')}>
        <Icon set="regular" name="CircleQuestion" />
      </IconButton>
    </Box>
    <IconItem title={translate('billCreditsScreen.rewardsTitle')} value={total} />
    {isHallixApp() && (
      <Box px="16" pb="16">
        <HTMLView
          value={translate('billCreditsScreen.rewardsNote', { email: getEmailSupportAddress() })}
          onLinkPress={writeToSupport}
          textPropOverrides={{
            a: { variant: 'footnote.link' },
            p: { variant: 'footnote.body' },
          }}
        />
      </Box>
    )}
  </>
);

const SectionHeader = ({ title }: { title: string }) => (
  <Box height={64} justifyContent="center" px="16" background={LegacyColors.LIGHT_BACKGROUND}>
    <SubHeading numberOfLines={1} accessibilityRole="header">
      {title.toUpperCase()}
    </SubHeading>
  </Box>
);

/** The explanation opens by itself after the onboarding, and again when it is asked for. */
function usePopUp() {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    getBillCreditsPopUpVisible().then((isWanted) => isWanted && setIsOpen(true));
  }, []);
  const close = () => {
    setIsOpen(false);
    setBillCreditsPopUpVisible('false');
  };
  return { isOpen, open: () => setIsOpen(true), close };
}

const RATING_CREDITS = 2;

/** Who has earned something may be asked how they like the app. */
function useRatingRequest(credits: number, isBusy: boolean) {
  const { canStartFlow } = useCanStartAppRatingFlow();
  const { requestAppRating } = useAppRating({ isBusy });
  const isGoodMoment = canStartFlow && !isBusy && credits >= RATING_CREDITS;
  useEffect(() => {
    if (isGoodMoment) requestAppRating();
  }, [isGoodMoment, requestAppRating]);
}

/** What the user has earned on the energy bill, month by month. */
export function BillCredits() {
  const dispatch = useDispatch();
  const popUp = usePopUp();
  const isPopUpShown = useOpenDialog(popUp.isOpen, popUp.close);
  const { currency, error, fetching, history, isDemoMode, isLoaded, totalBillCredits } =
    useSelector(getBillCredits, shallowEqual);
  const thisYear = inZone(undefined, useSelector(getUserTimezoneName)).year();
  const load = useCallback(() => {
    dispatch(billCreditsRequest());
    dispatch(getRewardsBalance());
  }, [dispatch]);
  useLoadWhenShown(load, Boolean(error));
  useRatingRequest(totalBillCredits, popUp.isOpen);

  const write = (amount: number) => `${amount < 0 ? '' : '+'}${formatCurrency(amount, currency)}`;
  const hasFailed = Boolean(error) && !isDemoMode;
  if (!isLoaded || (history.length === 0 && !BONUS)) {
    return (
      <ScreenFrame testID="screen-bill-credits">
        <Box flex={1} alignItems="center" justifyContent="center" p="24" gap="16">
          <Icon set="regular" name={ICON} size="sizing.96" fill={LegacyColors.BRAND_PRIMARY} />
          {hasFailed && <LoadFailure error={error} onRetry={load} />}
          {isLoaded && !hasFailed && (
            <>
              <Text variant="title.sm" textAlign="center">
                {translate('billCreditsScreen.historyPlaceholderTitle')}
              </Text>
              <Text variant="body.regular" textAlign="center">
                {translate('billCreditsScreen.historyPlaceholderText')}
              </Text>
            </>
          )}
        </Box>
        <LoadingOverlay visible={fetching && !isLoaded} />
      </ScreenFrame>
    );
  }
  return (
    <ScreenFrame testID="screen-bill-credits">
      <ErrorMessage
        mx="16"
        mb="8"
        message={hasFailed ? getErrorMessage(error as { message?: string }) : ''}
        onClose={() => {
          dispatch(billCreditsClearError());
          dispatch(clearRewardError());
        }}
      />
      <SectionList
        sections={history}
        keyExtractor={({ date }) => date}
        stickySectionHeadersEnabled={false}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={
          <ListTop total={write(totalBillCredits + (BONUS ?? 0))} onHelp={popUp.open} />
        }
        ListEmptyComponent={HistoryPlaceholder}
        ListFooterComponent={BONUS ? <HistoryFooterList bonus={BONUS} /> : undefined}
        renderSectionHeader={({ section: { title } }) =>
          title === thisYear ? null : <SectionHeader title={String(title)} />
        }
        renderItem={({ item }) => (
          <ListItem1
            titleBody={asHeading(getMonthFrom(item.date).format('MMMM'))}
            unitTitle={write(item.credit)}
            unitSubtitle={
              APP_CONFIG.SHOW_BILL_CREDITS_MONTHLY_SUBITEM ? getEnergyOf(item) : undefined
            }
          />
        )}
      />
      <Modal transparent animationType="fade" visible={isPopUpShown} onRequestClose={popUp.close}>
        <ModalOverlay
          visible
          title={translate('billCreditsScreen.popupTitle')}
          text={translate('billCreditsScreen.popupText')}
          buttonText={translate('billCreditsScreen.popupConfirmButtonTitle')}
          onButtonPress={popUp.close}
        />
      </Modal>
    </ScreenFrame>
  );
}
