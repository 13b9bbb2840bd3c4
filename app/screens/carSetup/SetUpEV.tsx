import { useState } from 'react';
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import {
  CenterModal,
  ModalButtonGroup,
  ModalText,
} from '#/components/Molecules/CenterModal/CenterModal';
import { Input } from '#/components/Molecules/Input/Input';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { APP_CONFIG } from '#/config/appConfig';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getSetUpEV, regLookUpRequest, regLookUpUnmount } from '#/redux/evSetup/slice';
import { getSetUpError, isSettingUpCar } from '#/redux/vehicleCreation/slice';
import { FailureMessage } from '../support/FailureMessage';

const normalise = (plate: string) => plate.replace(/\s/g, '').toUpperCase();

const validateNumberPlate = (plate: string) => plate.length > 3;

const FLAG = APP_CONFIG.IS_CORE_APP ? images.UKFlag : (images.UKFlagWhite ?? images.UKFlag);

/** Other countries' plates can't be looked up, so there is nothing to choose. */
const Country = () => (
  <Box direction="row" alignItems="center" gap="4">
    <Image source={FLAG} style={{ width: 24, height: 24 }} resizeMode="contain" />
    <Text variant="body.regular">GB</Text>
    <Icon set="solid" name="ChevronDown" size="xs" />
  </Box>
);

type NotFoundProps = { visible: boolean; onManual: () => void; onClose: () => void };

const NotFoundModal = ({ visible, onManual, onClose }: NotFoundProps) => (
  <CenterModal visible={visible} onRequestClose={onClose}>
    <ModalText>{translate('evSetupScreen.modalText')}</ModalText>
    <ModalButtonGroup>
      <Button
        variant="filled"
        action="primary"
        label={translate('evSetupScreen.modalButtonTitle')}
        onPress={onManual}
        testID="button1-setUpEV-modal"
      />
      <Button
        variant="outline"
        action="primary"
        label={translate('evSetupScreen.modalCloseTitle')}
        onPress={onClose}
        testID="button2-setUpEV-modal"
      />
    </ModalButtonGroup>
  </CenterModal>
);

/** Finds the user's car by its British number plate. */
export function SetUpEV() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { lookupFailed } = useSelector(getSetUpEV);
  const isBusy = useSelector(isSettingUpCar);
  const error = useSelector(getSetUpError);
  const [numberPlate, setNumberPlate] = useState('');
  const [isValidated, setIsValidated] = useState(false);
  const hasError = isValidated && !validateNumberPlate(numberPlate);

  const submit = () => {
    Keyboard.dismiss();
    const regPlate = normalise(numberPlate);
    setNumberPlate(regPlate);
    setIsValidated(true);
    if (validateNumberPlate(regPlate)) dispatch(regLookUpRequest({ regPlate }));
  };
  const close = () => dispatch(regLookUpUnmount());
  const enterManually = () => {
    close();
    navigation.push(AppStackRouteNames.EVManualDetails);
  };

  return (
    <OnboardingStepContainer
      iconName="CarSideBolt"
      title={translate('evSetupScreen.title')}
      description={translate('evSetupScreen.subtitle')}
      fetching={isBusy}
      testIDButtonBack="button-setUpEV-back"
      testIDTitle="text-setUpEV-title"
      testIDDescription="text-evSetupScreen-description"
    >
      <Input
        label={translate('evSetupScreen.regPlateLabel')}
        isRequired
        placeholder={translate('evSetupScreen.regPlatePlaceholder')}
        value={numberPlate}
        onChangeText={setNumberPlate}
        onSubmitEditing={submit}
        hasError={hasError}
        errorText={translate('evSetupScreen.invalidInputText')}
        autoCapitalize="characters"
        leadingComponent={<Country />}
        testID="input-setUpEV"
      />
      <View style={styles.bar}>
        <StickyBottomNav withShadow={false} shouldFillBottom>
          {/* The dialog speaks of a car that wasn't found. */}
          <FailureMessage about={numberPlate} error={lookupFailed ? null : error} />
          <Button
            variant="filled"
            action="primary"
            label={translate('evSetupScreen.fetchButtonTitle')}
            onPress={submit}
            testID="button-setUpEV-submit"
          />
          <Button
            variant="outline"
            action="primary"
            label={translate('evSetupScreen.fetchButtonSubtitle2')}
            onPress={enterManually}
            testID="button-setUpEV-enterManually"
          />
        </StickyBottomNav>
      </View>
      <NotFoundModal visible={lookupFailed} onManual={enterManually} onClose={close} />
    </OnboardingStepContainer>
  );
}

// The bar brings a margin of its own: the buttons are to be as wide as the field.
const styles = StyleSheet.create({ bar: { flex: 1, marginHorizontal: -16 } });
