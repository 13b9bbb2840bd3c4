import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import {
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import { Header1 } from '#/components/legacy/Header1/Header1';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { userProgramDetailDataSelector } from '#/redux/config/slice';
import { useIncentivesPaymentDetailQuery, useUpdateIncentivesPaymentDetail } from '../queries';
import { PaymentMethodButton } from './PaymentMethodButton';

const NoPaymentMethodInfoModal = () => (
  <>
    <BottomModalContent>
      <BottomModalHeading>{translate('selectPaymentMethod.modalTitle')}</BottomModalHeading>
      <BottomModalText>{translate('selectPaymentMethod.modalDescription')}</BottomModalText>
    </BottomModalContent>
    <Button
      variant="filled"
      action="primary"
      label={translate('selectPaymentMethod.modalButton')}
      onPress={BottomModalProvider.hide}
    />
  </>
);

const explain = () =>
  BottomModalProvider.show({
    children: <NoPaymentMethodInfoModal />,
    options: { withCloseIcon: true },
  });

export const showPaymentMethodAdded = () =>
  SnackbarProvider.show({
    type: 'SUCCESS',
    message: translate('snackbarMessages.successPaymentMethodAdded'),
  });

/** How the user wants to be paid. */
export function SelectPaymentMethod() {
  const navigation = useAppStackNavigation();
  const { data: detail, error, isLoading, isError, refetch } = useIncentivesPaymentDetailQuery();
  const programName = useSelector(userProgramDetailDataSelector)?.program_config?.display_name;
  const { mutate: update, isPending } = useUpdateIncentivesPaymentDetail({
    // It would lie over the form that is open by now.
    onSuccess: () => {
      if (navigation.isFocused()) showPaymentMethodAdded();
    },
    onError: SnackbarProvider.showFailure,
  });
  const openForm = (form: 'PayPalDetails' | 'VenmoDetails') => () => {
    SnackbarProvider.hide();
    navigation.navigate(form);
  };
  const chooseBillCredits = () => update({ preferred_payment_method: 'BILL_CREDITS' });
  return (
    <ScreenFrame testID="screen-select-payment-method">
      <NavBar hasBackButton />
      <ScrollView>
        <Box px="16" pb="24">
          <Header1
            alignLeft
            title={translate('selectPaymentMethod.title')}
            subtitle={
              programName
                ? translate('selectPaymentMethod.description', { programName })
                : translate('selectPaymentMethod.descriptionSimple')
            }
          />
          {isError && !detail ? (
            <LoadFailure error={error} onRetry={refetch} />
          ) : (
            <>
              <ListHeader
                title={translate('selectPaymentMethod.digitalWallets')}
                trailingComponent={
                  <IconButton onPress={explain} label={translate('Help')}>
                    <Icon set="regular" name="CircleQuestion" />
                  </IconButton>
                }
              />
              <CardList>
                <PaymentMethodButton
                  provider="PAYPAL"
                  detail={detail}
                  onPress={openForm(AppStackRouteNames.PayPalDetails)}
                />
                <PaymentMethodButton
                  provider="VENMO"
                  detail={detail}
                  onPress={openForm(AppStackRouteNames.VenmoDetails)}
                />
              </CardList>
              {APP_CONFIG.BILL_CREDITS_INCENTIVE && (
                <>
                  <Text variant="body.regular" textAlign="center">
                    {translate('selectPaymentMethod.or')}
                  </Text>
                  <ListHeader title={translate('selectPaymentMethod.billCredits')} />
                  <CardList>
                    <PaymentMethodButton
                      provider="BILL_CREDITS"
                      detail={detail}
                      onPress={chooseBillCredits}
                    />
                  </CardList>
                </>
              )}
            </>
          )}
          <Text variant="footnote.body" textAlign="center">
            {programName
              ? translate('selectPaymentMethod.caption', { programName })
              : translate('selectPaymentMethod.captionSimple')}
          </Text>
        </Box>
      </ScrollView>
      <LoadingOverlay visible={isLoading || isPending} />
    </ScreenFrame>
  );
}
