import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import {
  CenterModal,
  ModalContent,
  ModalHeading,
  ModalText,
} from '#/components/Molecules/CenterModal/CenterModal';
import { InputLabel } from '#/components/Molecules/Input/Input';
import { KeyboardAvoidingScrollView } from '#/components/Molecules/KeyboardAvoidingScrollView/KeyboardAvoidingScrollView';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { SegmentedPicker } from '#/components/Molecules/SegmentedControls/SegmentedPicker';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { isOnboardingInProgress } from '#/redux/onboarding/slice';
import { isSaving } from '#/redux/saving';
import { sendTariffToFreshdesk } from '#/redux/tariffs/slice';
import { tariffDataSelector } from '#/redux/userProfile/slice';
import { useModal } from '#/utils/hooks/useModal';
import { AddTariffMethods } from './AddTariffMethods';
import { returnFromRequest } from './returnFromRequest';
import {
  pickValues,
  RATE_NAMES,
  TariffForm,
  type TariffKind,
  TariffNames,
  type TariffValues,
} from './TariffForm';

type NoticeProps = {
  title: TranslationKey;
  text: TranslationKey;
  visible: boolean;
  onRequestClose: () => void;
  onPress: () => void;
};

const Notice = ({ title, text, onPress, ...modal }: NoticeProps) => (
  <CenterModal {...modal}>
    <ModalContent>
      <ModalHeading>{translate(title)}</ModalHeading>
      <ModalText>{translate(text)}</ModalText>
    </ModalContent>
    <Box direction="row">
      <Button
        variant="filled"
        action="primary"
        label={translate('enterTariffScreen.modalButton')}
        onPress={onPress}
      />
    </Box>
  </CenterModal>
);

const REQUEST = 'requestModal';
const INFO = 'infoModal';
const OTHER_METHODS = 'addTariffModal';
const MODALS = [REQUEST, INFO, OTHER_METHODS];

const KindLabel = ({ onPressInfo }: { onPressInfo: () => void }) => (
  <Box direction="row" alignItems="center" justifyContent="space-between">
    <InputLabel testID="tariff-type-label">
      {translate('enterTariffScreen.tariffTypeTitle')}
    </InputLabel>
    <IconButton onPress={onPressInfo} label={translate('enterTariffScreen.infoModalTitle')}>
      <Icon set="solid" name="CircleInfo" size="xs" />
    </IconButton>
  </Box>
);

const BLANK: TariffValues = {
  supplier: '',
  name: '',
  rate: '',
  standardRate: '',
  offPeakRate: '',
  offPeakTime: '',
};

/** Takes down a tariff that our lists lack, for the support team to add it. */
export function CreateCustomTariff() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { supplierId } = useAppRoute<'CreateCustomTariff'>().params;
  const isOnboarding = useSelector(isOnboardingInProgress);
  const hasTariff = Boolean(useSelector(tariffDataSelector)?.id);
  const isSending = useSelector(isSaving(sendTariffToFreshdesk));
  const [kind, setKind] = useState<TariffKind>('flat');
  const { openModal, closeModal, visibleStates } = useModal(MODALS);
  const { control, handleSubmit, resetField } = useForm({ defaultValues: BLANK });

  const changeKind = (value: string) => {
    setKind(value === 'flat' ? 'flat' : 'var');
    for (const name of RATE_NAMES) resetField(name);
  };
  const submit = handleSubmit((values) => {
    Keyboard.dismiss();
    SnackbarProvider.hide();
    dispatch(
      sendTariffToFreshdesk({
        tariff: pickValues(values, kind),
        onSuccess: () => {
          if (!navigation.isFocused()) return;
          if (isOnboarding || !hasTariff)
            navigation.navigate(AppStackRouteNames.TariffNotSupported);
          else openModal(REQUEST);
        },
        onError: SnackbarProvider.showFailure,
      }),
    );
  });

  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        testIDBackButton="button-enterTariff-back"
        title={translate('enterTariffScreen.title')}
      />
      <KeyboardAvoidingScrollView scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}>
        <Box gap="16" px="16" pt="8" pointerEvents={isSending ? 'none' : 'auto'}>
          <TariffNames control={control} />
          <Box gap="8">
            <KindLabel onPressInfo={() => openModal(INFO)} />
            <SegmentedPicker
              options={[
                { value: 'flat', label: translate('enterTariffScreen.singleRateTariff') },
                { value: 'var', label: translate('enterTariffScreen.multiRateTariff') },
              ]}
              value={kind}
              onChange={changeKind}
            />
          </Box>
          <TariffForm control={control} tariffType={kind} />
        </Box>
        <StickyBottomNav withShadow={false} shouldFillBottom>
          <Button
            variant="filled"
            action="primary"
            label={translate('Continue')}
            loading={isSending}
            onPress={submit}
            testID="button-enterTariff-continue"
          />
          <Button
            variant="text"
            action="primary"
            label={translate('tariffSettings.tariffUpdateFooter')}
            onPress={() => openModal(OTHER_METHODS)}
            testID="another-method-button"
          />
        </StickyBottomNav>
      </KeyboardAvoidingScrollView>
      <Notice
        title="enterTariffScreen.requestModalTitle"
        text="enterTariffScreen.requestModalText"
        visible={visibleStates[REQUEST]}
        onRequestClose={() => closeModal(REQUEST)}
        onPress={() => {
          closeModal(REQUEST);
          returnFromRequest();
        }}
      />
      <Notice
        title="enterTariffScreen.infoModalTitle"
        text="enterTariffScreen.infoModalText"
        visible={visibleStates[INFO]}
        onRequestClose={() => closeModal(INFO)}
        onPress={() => closeModal(INFO)}
      />
      <AddTariffMethods
        visible={visibleStates[OTHER_METHODS]}
        closeModal={() => closeModal(OTHER_METHODS)}
        destinations={['SelectSupplier', 'TariffEmailYourBill']}
        supplierId={supplierId}
      />
    </ScreenFrame>
  );
}
