import { useFormContext } from 'react-hook-form';
import { Button } from '#/components/Atoms/Button/Button';
import {
  BottomModal,
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import {
  CenterModal,
  ModalButtonGroup,
  ModalContent,
  ModalHeading,
  ModalText,
} from '#/components/Molecules/CenterModal/CenterModal';
import { Tile } from '#/components/Molecules/Tile/Tile';
import { translate } from '#/i18n/translator';
import { formatAddress, toFormValues } from '../geocoding';
import { getRestOfLines } from '../restOfLines';
import type { AddressFormValues, GeocodeHit } from '../types';

type ModalProps = {
  visible: boolean;
  closeModal: () => void;
  /** Saves what the form holds by then. */
  handleSubmit: () => void;
};

export const InvalidAddressModal = ({ visible, closeModal, handleSubmit }: ModalProps) => (
  <CenterModal visible={visible} onRequestClose={closeModal} outsideTapCanDismiss>
    <ModalContent>
      <ModalHeading>{translate('addressForm.invalidAddressModal.title')}</ModalHeading>
      <ModalText>{translate('addressForm.invalidAddressModal.description')}</ModalText>
    </ModalContent>
    <ModalButtonGroup>
      <Button
        variant="filled"
        action="primary"
        label={translate('addressForm.invalidAddressModal.editButton')}
        onPress={closeModal}
        testID="invalid-address-edit-button"
      />
      <Button
        variant="text"
        action="primary"
        label={translate('addressForm.invalidAddressModal.continueButton')}
        onPress={() => {
          handleSubmit();
          closeModal();
        }}
        testID="invalid-address-continue-button"
      />
    </ModalButtonGroup>
  </CenterModal>
);

/** Offers the address as the geocoder writes it. */
export function VerifyAddressModal({
  visible,
  closeModal,
  handleSubmit,
  geoResult,
}: ModalProps & { geoResult: GeocodeHit }) {
  const { getValues, setValue } = useFormContext<AddressFormValues>();
  const entered = getValues();
  // What the geocoder doesn't know stays as it was entered, such as the number of a flat.
  const found = Object.fromEntries(
    Object.entries(toFormValues(geoResult, entered)).filter(([, text]) => text),
  );
  const address2 = getRestOfLines(entered, found.address1);
  const recommended: AddressFormValues = { ...entered, address2, ...found };
  const takeRecommended = () => {
    for (const field of ['address1', 'address2', 'city', 'postalCode'] as const) {
      setValue(field, recommended[field]);
    }
  };
  return (
    <BottomModal visible={visible} closeModal={closeModal} withCloseIcon>
      <BottomModalContent>
        <BottomModalHeading>{translate('addressForm.verificationModal.title')}</BottomModalHeading>
        <BottomModalText>{translate('addressForm.verificationModal.description')}</BottomModalText>
      </BottomModalContent>
      <Tile
        variant="focused"
        title={translate('addressForm.verificationModal.useRecommended')}
        body={formatAddress(recommended, geoResult.address.stateCode)}
        hideRightChevron
        onPress={() => {
          closeModal();
          takeRecommended();
          handleSubmit();
        }}
        testID="use-suggested-address-tile"
      />
      <Tile
        title={translate('addressForm.verificationModal.useEntered')}
        body={formatAddress(entered)}
        hideRightChevron
        onPress={() => {
          closeModal();
          handleSubmit();
        }}
        testID="use-entered-address-tile"
      />
    </BottomModal>
  );
}
