import { useState } from 'react';
import { Platform } from 'react-native';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { ButtonLoading } from '#/components/Atoms/Button/ButtonParts';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { SpokenNews } from '#/components/Atoms/LiveRegion/LiveRegion';
import { Text } from '#/components/Atoms/Text/Text';
import {
  BottomModal,
  BottomModalButtonGroup,
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import { Input } from '#/components/Molecules/Input/Input';
import { KeyboardAvoidingScrollView } from '#/components/Molecules/KeyboardAvoidingScrollView/KeyboardAvoidingScrollView';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { translate } from '#/i18n/translator';
import { useAddressCaptureNavigation } from '#/navigation/hooks';
import {
  AddressCaptureOnboardingRouteNames,
  AddressCaptureSettingsRouteNames,
} from '#/navigation/routeNames';
import type { AddressParamsOf } from '#/navigation/routeParams';
import { isOnboardingInProgress } from '#/redux/onboarding/slice';
import { useModal } from '#/utils/hooks/useModal';
import { getTwoLineAddress } from './addressFormats';
import { placeOf, toFormValues, useHereGeocoding } from './geocoding';
import type { GeocodeHit } from './types';

type RowProps = { geoResult: GeocodeHit; handleRowPress: (hit: GeocodeHit) => void };

function SuggestedAddressRow({ geoResult, handleRowPress }: RowProps) {
  const [title, rest] = getTwoLineAddress(geoResult.address) ?? [];
  return (
    <ListItem
      title={title}
      subtitle={rest}
      leadingComponent={<Icon set="solid" name="PinCircle" size="xs" />}
      onPress={() => handleRowPress(geoResult)}
      testID="suggested-address-row"
    />
  );
}

type HelpProps = { visible: boolean; closeModal: () => void };

const HelpModal = ({ visible, closeModal }: HelpProps) => (
  <BottomModal visible={visible} closeModal={closeModal} withCloseIcon>
    <BottomModalContent>
      <BottomModalHeading>{translate('suggestedAddress.helpModal.title')}</BottomModalHeading>
      <BottomModalText>{translate('suggestedAddress.helpModal.body')}</BottomModalText>
    </BottomModalContent>
    <BottomModalButtonGroup>
      <Button
        variant="filled"
        action="primary"
        label={translate('GotIt')}
        onPress={closeModal}
        testID="suggested-address-help-modal-cta"
      />
    </BottomModalButtonGroup>
  </BottomModal>
);

const ManualEntry = ({ onPress }: { onPress: () => void }) => (
  <Box direction="row" wrap="wrap" alignItems="center" gap="4" px="8">
    <Text variant="body.regular">{translate('suggestedAddress.manualEntryText')}</Text>
    <Button
      variant="text"
      action="primary"
      label={translate('suggestedAddress.manualEntryButton')}
      onPress={onPress}
      testID="manual-entry-button"
    />
  </Box>
);

/** Finds the home address while it is typed. */
export function SuggestedAddress() {
  const { navigate } = useAddressCaptureNavigation();
  const isOnboarding = useSelector(isOnboardingInProgress);
  const help = useModal();
  const [text, setText] = useState('');
  const { hits, isFetching, error, refetch } = useHereGeocoding(text);

  const openForm = (known: AddressParamsOf<'OnboardingACForm'>) => {
    const { Form } = isOnboarding
      ? AddressCaptureOnboardingRouteNames
      : AddressCaptureSettingsRouteNames;
    navigate(Form, known);
  };

  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        onRightIconPress={help.openModal}
        testIDRightIcon="suggested-address-help-button"
      />
      <KeyboardAvoidingScrollView>
        <Box px="16" pt="16" gap="16">
          <Text variant="title.sm" accessibilityRole="header">
            {translate('suggestedAddress.title')}
          </Text>
          <Input
            label={translate('suggestedAddress.inputPlaceholder')}
            hideLabel
            placeholder={translate('suggestedAddress.addressPlaceholder')}
            value={text}
            onChangeText={setText}
            autoFocus
            // For the first line React Native would have Android fill in the region.
            autoComplete={Platform.OS === 'android' ? 'street-address' : 'address-line1'}
            returnKeyType="next"
            trailingComponent={
              isFetching && <ButtonLoading color="inputField.field.active.border" />
            }
            testID="suggested-address-input-field"
          />
        </Box>
        <Box px="8" py="16">
          {error && <LoadFailure error={error} onRetry={refetch} />}
          {hits.map((hit) => (
            <SuggestedAddressRow
              key={hit.id}
              geoResult={hit}
              handleRowPress={(picked) =>
                openForm({ ...toFormValues(picked), place: placeOf(picked) })
              }
            />
          ))}
          <SpokenNews
            text={
              hits.length > 0 ? translate('suggestedAddress.found', { count: hits.length }) : ''
            }
          />
        </Box>
        {text !== '' && (
          <Box px="16" pb="16">
            <ManualEntry onPress={() => openForm({ address1: text.split(',')[0] })} />
          </Box>
        )}
      </KeyboardAvoidingScrollView>
      <HelpModal visible={help.visible} closeModal={help.closeModal} />
    </ScreenFrame>
  );
}
