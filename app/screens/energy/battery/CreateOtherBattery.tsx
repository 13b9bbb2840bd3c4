import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { Input } from '#/components/Molecules/Input/Input';
import { KeyboardAvoidingScrollView } from '#/components/Molecules/KeyboardAvoidingScrollView/KeyboardAvoidingScrollView';
import { LargeHeaderText } from '#/components/Molecules/LargeHeaderText/LargeHeaderText';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useSaveHomeBattery } from './queries';

/** Takes the name of a battery that isn't listed. Names may be left out. */
export function CreateOtherBattery() {
  const navigation = useAppStackNavigation();
  const { make } = useAppRoute<'CreateOtherBattery'>().params;
  const [makeName, setMakeName] = useState(make?.name ?? '');
  const [modelName, setModelName] = useState('');
  const { mutate, isPending } = useSaveHomeBattery({
    onSuccess: () => {
      if (navigation.isFocused()) navigation.navigate(AppStackRouteNames.CreateBatterySuccess);
    },
    onError: SnackbarProvider.showFailure,
  });
  const save = () => {
    Keyboard.dismiss();
    const model_name = modelName.trim();
    if (make) mutate({ make: make.id, model_name });
    else mutate({ make_name: makeName.trim(), model_name });
  };
  const getProps = (label: string) => ({
    hideLabel: true,
    label,
    placeholder: label,
    selectTextOnFocus: true,
  });
  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        topRightButtonTitle={translate('Skip')}
        onTopRightButtonPress={save}
        testIDTopRightButton="other-battery-skip"
      />
      <KeyboardAvoidingScrollView scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}>
        <LargeHeaderText
          icon={{ set: 'regular', name: 'SolarPanel', size: 'lg', fill: 'neutral.12' }}
          title={translate('homeBattery.otherBatteryTitle')}
          titleVariant="title.sm"
          body={translate('homeBattery.otherBatteryBody')}
          containerProps={{ px: '8', mb: '8' }}
        />
        <Box gap="16" px="16">
          <Input
            {...getProps(translate('homeBattery.make'))}
            value={makeName}
            onChangeText={setMakeName}
            isReadOnly={Boolean(make?.name)}
            testID="battery-make"
          />
          <Input
            {...getProps(translate('homeBattery.model'))}
            value={modelName}
            onChangeText={setModelName}
            testID="battery-model"
          />
        </Box>
        <StickyBottomNav withShadow={false} shouldFillBottom>
          <Button
            variant="filled"
            action="primary"
            label={translate('homeBattery.otherBatteryButton')}
            onPress={save}
            testID="other-battery-continue"
          />
        </StickyBottomNav>
      </KeyboardAvoidingScrollView>
      <LoadingOverlay visible={isPending} />
    </ScreenFrame>
  );
}
