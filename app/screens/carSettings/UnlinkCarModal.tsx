/*
 * Asks for confirmation before a car's link is given up, then sends the request. The modal lists
 * the losses and passes the id to a mutation hook, which posts it, asks for the car's status
 * again, shows the outcome in a snackbar and closes the modal. The parent owns the visibility, so
 * both the close button and the finished request work through its callback.
 */
import { useMutation } from '@tanstack/react-query';
import { useDispatch } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import {
  BottomModal,
  BottomModalButtonGroup,
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { API_CONFIG } from '#/config/apiConfig';
import { translate } from '#/i18n/translator';
import { useHasRewards } from '#/navigation/tabs/useTabBarConfig';
import { statusByCarIdSelectedRequest } from '#/redux/statusByCarId/slice';
import { post } from '#/utils/rest/client';

type UnlinkCarModalProps = {
  /**
   * May be undefined while no car is known. The unlink button then does nothing, since the press
   * handler checks the id before it calls the mutation.
   */
  carId?: number;
  carName: string;
  carMake: string;
  visible: boolean;
  closeModal: () => void;
};

/** The server only takes the request: it tells later if it can't be done. */
function useUnlinkCar(carId: number | undefined, closeModal: () => void) {
  const dispatch = useDispatch();
  // The modal closes once the request has settled, after a failure as well as a success. The
  // reason for a failure therefore has to be told in the snackbar, which outlives the modal.
  return useMutation({
    // The id comes in as the mutation's variable, so the endpoint gets a definite number although
    // the hook's own argument may be undefined.
    mutationFn: (id: number) => post({ endpoint: API_CONFIG.unlinkCarEndpoint(id) }),
    onSuccess: () => {
      // Loads the status afresh, because what the settings show of the link, such as whether
      // unlinking is possible, is derived from it.
      dispatch(statusByCarIdSelectedRequest({ carId }));
      SnackbarProvider.show({
        type: 'SUCCESS',
        title: translate('carSettings.unlinkCarModal.successTitle'),
        message: translate('carSettings.unlinkCarModal.successMessage'),
      });
    },
    onError: SnackbarProvider.showFailure,
    onSettled: closeModal,
  });
}

const Loss = ({ children }: { children: string }) => (
  <Box direction="row" gap="8">
    <Icon set="solid" name="Xmark" size="sm" fill="caution.9" />
    <Text flex={1} color="text.modal.body.fill" {...fontTokens('text.modal.body')}>
      {children}
    </Text>
  </Box>
);

/** Says what is lost with the link to the maker's account, and asks. */
export function UnlinkCarModal({ carId, carName, carMake, ...modal }: UnlinkCarModalProps) {
  const hasRewards = useHasRewards();
  // The rest object holds the visibility and the close callback; both are also spread onto the
  // modal below. The pending flag puts the button into its loading state while the request runs.
  const { mutate: unlink, isPending } = useUnlinkCar(carId, modal.closeModal);
  return (
    <BottomModal withCloseIcon testID="unlink-car-modal" {...modal}>
      <BottomModalContent>
        <BottomModalHeading>{translate('carSettings.unlinkCarModal.title')}</BottomModalHeading>
        <BottomModalText>
          {translate('carSettings.unlinkCarModal.text', { carName })}
        </BottomModalText>
        <Box gap="8">
          <Loss>{translate('carSettings.unlinkCarModal.text1')}</Loss>
          <Loss>{translate('carSettings.unlinkCarModal.text2')}</Loss>
          <Loss>{translate('carSettings.unlinkCarModal.text3', { carMake })}</Loss>
          {hasRewards && <Loss>{translate('carSettings.unlinkCarModal.text4')}</Loss>}
        </Box>
      </BottomModalContent>
      <BottomModalButtonGroup>
        <Button
          variant="filled"
          action="caution"
          label={translate('carSettings.unlinkCarModal.button')}
          loading={isPending}
          onPress={() => carId && unlink(carId)}
          testID="unlink-car-button"
        />
        <Button
          variant="outline"
          action="primary"
          label={translate('carSettings.unlinkCarModal.closeButton')}
          onPress={modal.closeModal}
          testID="close-unlink-button"
        />
      </BottomModalButtonGroup>
    </BottomModal>
  );
}
