import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import {
  BottomModalButtonGroup,
  BottomModalContent,
  BottomModalHeader,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { isDruskApp } from '#/config/appConfig';
import { images } from '#/config/pictures';
import { type TranslationKey, translate } from '#/i18n/translator';
import {
  chargingSettingsFetchingSelector,
  updateChargingSettingsRequest,
} from '#/redux/chargingSettings/slice';

type ModalProps = { closeModal: () => void };

type SlideProps = {
  picture: ReactNode;
  title: TranslationKey;
  text: TranslationKey;
  children: ReactNode;
};

const Slide = ({ picture, title, text, children }: SlideProps) => (
  <>
    <BottomModalContent>
      <Box alignItems="center">{picture}</Box>
      <BottomModalHeading>{translate(title)}</BottomModalHeading>
      <BottomModalText>{translate(text)}</BottomModalText>
    </BottomModalContent>
    <BottomModalButtonGroup>{children}</BottomModalButtonGroup>
  </>
);

const Drawing = <Illustration name="SmartCharging" width={120} height={120} />;

const Picture = ({ source }: { source?: ImageSourcePropType }) =>
  source ? (
    <Image source={source} resizeMode="contain" style={{ width: 160, height: 120 }} />
  ) : null;

const GotIt = ({ onPress }: { onPress: () => void }) => (
  <Button
    variant="filled"
    action="primary"
    label={translate('dashboardScreen.smartChargeEnabledByDefaultModal.buttonGotIt')}
    onPress={onPress}
    testID="button-smart-charge-got-it"
  />
);

type InfoProps = { goToNextSlide: () => void; onConfirm: () => void };

function InfoCarouselItem({ goToNextSlide, onConfirm }: InfoProps) {
  const dispatch = useDispatch();
  const turnOff = () => {
    // An earlier failure no longer holds.
    SnackbarProvider.hide();
    dispatch(
      updateChargingSettingsRequest({
        chargingSettings: { dynamic_charging_enabled: false },
        onSuccess: goToNextSlide,
        onError: SnackbarProvider.showFailure,
      }),
    );
  };
  return (
    <Slide
      picture={Drawing}
      title="dashboardScreen.smartChargeEnabledByDefaultModal.titleInfo"
      text="dashboardScreen.smartChargeEnabledByDefaultModal.textInfo"
    >
      <GotIt onPress={onConfirm} />
      <Button
        variant="text"
        action="primary"
        label={translate('dashboardScreen.smartChargeEnabledByDefaultModal.buttonTurnOff')}
        onPress={turnOff}
        testID="button-smart-charge-turn-off"
      />
    </Slide>
  );
}

const TurnOffCarouselItem = ({ onClose }: { onClose: () => void }) => (
  <>
    <BottomModalHeader withCloseIcon closeModal={onClose} />
    <Slide
      picture={<Picture source={images.smartChargingOff} />}
      title="dashboardScreen.smartChargeEnabledByDefaultModal.titleTurnOffGuide"
      text="dashboardScreen.smartChargeEnabledByDefaultModal.textTurnOffGuide"
    >
      <GotIt onPress={onClose} />
    </Slide>
  </>
);

/** Tells newcomers that smart charging is on, and where it is turned off if they don't want it. */
export function SmartChargeEnabledByDefaultModal({ closeModal }: ModalProps) {
  const [isTurnedOff, setIsTurnedOff] = useState(false);
  return isTurnedOff ? (
    <TurnOffCarouselItem onClose={closeModal} />
  ) : (
    <InfoCarouselItem goToNextSlide={() => setIsTurnedOff(true)} onConfirm={closeModal} />
  );
}

type PromptProps = { loading: boolean; onPressTurnOn: () => void; onPressSkip: () => void };

const TurnOnSmartChargePrompt = ({ loading, onPressTurnOn, onPressSkip }: PromptProps) => (
  <Slide
    picture={Drawing}
    title="dashboardScreen.enableSmartChargeModal.prompt.title"
    text="dashboardScreen.enableSmartChargeModal.prompt.text"
  >
    <Button
      variant="filled"
      action="primary"
      label={translate('dashboardScreen.enableSmartChargeModal.prompt.button')}
      inactive={loading}
      onPress={onPressTurnOn}
      testID="button-smart-charge-turn-on"
    />
    <Button
      variant="text"
      action="primary"
      label={translate('dashboardScreen.enableSmartChargeModal.prompt.buttonSkip')}
      inactive={loading}
      onPress={onPressSkip}
      testID="button-smart-charge-skip"
    />
  </Slide>
);

type ResultProps = { pressedSkip: boolean; onPressClose: () => void };

function TurnOnSmartChargeResult({ pressedSkip, onPressClose }: ResultProps) {
  const { smartChargingOff, smartChargingOn } = images;
  const picture = pressedSkip ? smartChargingOff : smartChargingOn;
  const outcome = pressedSkip ? 'skipped' : 'success';
  return (
    <>
      {!isDruskApp() && <BottomModalHeader withCloseIcon closeModal={onPressClose} />}
      <Slide
        picture={<Picture source={smartChargingOff && smartChargingOn && picture} />}
        title={`dashboardScreen.enableSmartChargeModal.${outcome}.title`}
        text={`dashboardScreen.enableSmartChargeModal.${outcome}.text`}
      >
        <GotIt onPress={onPressClose} />
      </Slide>
    </>
  );
}

/** Asks the user to turn smart charging on, and shows what has come of it. */
export function TurnOnSmartChargeModal({ closeModal }: ModalProps) {
  const dispatch = useDispatch();
  const loading = useSelector(chargingSettingsFetchingSelector);
  const [result, setResult] = useState<'on' | 'skipped'>();
  const skip = () => setResult('skipped');
  const turnOn = () =>
    dispatch(
      updateChargingSettingsRequest({
        chargingSettings: { dynamic_charging_enabled: true },
        onSuccess: () => setResult('on'),
        onError: skip,
      }),
    );
  return result ? (
    <TurnOnSmartChargeResult pressedSkip={result === 'skipped'} onPressClose={closeModal} />
  ) : (
    <TurnOnSmartChargePrompt loading={loading} onPressTurnOn={turnOn} onPressSkip={skip} />
  );
}
