import { useState } from 'react';
import { Keyboard, KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { InputError, InputField } from '#/components/Molecules/Input/Input';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { Note } from '#/components/Molecules/Note/Note';
import { Coverable } from '#/components/Molecules/ScreenFrame/Coverable';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { convertNumberToLocalisedString } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { navigate, openTab } from '#/navigation/navigationService';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { useGetSolarSettings } from '../queries';
import { formatInputOnChange, readCapacity } from './capacity';
import { usePatchSolarSettings, usePostSolarSettings } from './queries';

type CapacityFieldProps = {
  error?: string;
  value: string;
  isLocked: boolean;
  onChange: (text: string) => void;
};

const PLACEHOLDER = '0';

/** As wide as what is typed, so that size and unit stand in the middle together. */
const CapacityField = ({ error, value, isLocked, onChange }: CapacityFieldProps) => (
  <Box direction="row" alignItems="center" justifyContent="center" gap="8">
    <Box>
      <Text
        {...fontTokens('text.inputField.filled')}
        aria-hidden
        style={[styles.size, styles.room]}
      >
        {value || PLACEHOLDER}
      </Text>
      <InputField
        isFocused
        autoFocus
        accessibilityLabel={translate('solarArrayInput.title')}
        accessibilityHint={error}
        keyboardType="numeric"
        placeholder={PLACEHOLDER}
        selectTextOnFocus
        editable={!isLocked}
        value={value}
        onChangeText={(text) => onChange(formatInputOnChange(text))}
        style={[styles.size, styles.field]}
        testID="array-size-input"
      />
    </Box>
    <Text variant="title.sm">{translate('unit.KW_PEAK')}</Text>
  </Box>
);

/** What the size leads to: the settings, behind which stands the Smart tab. */
function openSettings() {
  openTab(TabRouteNames.Smart);
  navigate(AppStackRouteNames.SolarSettings);
}

/** Takes the peak power of the user's solar panels. */
export function SolarArrayInput() {
  const navigation = useAppStackNavigation();
  const { data: settings, isLoading, isLoadingError, error, refetch } = useGetSolarSettings();
  const hasCapacity = settings?.capacity !== undefined && settings?.capacity !== null;
  const known = settings?.capacity ? convertNumberToLocalisedString(settings.capacity, 1) : '';
  const [typed, setTyped] = useState<string>();
  const [isSubmitted, setIsSubmitted] = useState(false);
  const text = typed ?? known;
  const capacity = readCapacity(text);
  const isRefused = isSubmitted && capacity === undefined;
  const invalid = isRefused ? translate('solarArrayInput.inputErrorMessage') : undefined;

  const callbacks = {
    onSuccess: () => {
      if (navigation.isFocused()) openSettings();
    },
    onError: SnackbarProvider.showFailure,
  };
  const post = usePostSolarSettings(callbacks);
  const patch = usePatchSolarSettings(callbacks);
  const isSaving = post.isPending || patch.unsaved.some(({ capacity: size }) => size !== undefined);
  const save = () => {
    setIsSubmitted(true);
    if (capacity === undefined) return;
    Keyboard.dismiss();
    SnackbarProvider.hide();
    if (hasCapacity && typed === undefined) return openSettings();
    (hasCapacity ? patch : post).mutate({ capacity });
  };

  return (
    <ScreenFrame>
      <NavBar hasBackButton title={translate('solarArrayInput.title')} />
      <KeyboardAvoidingView
        style={{ flex: 1 }}
        behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
      >
        <Coverable flex={1} justifyContent="center" px="16" gap="16">
          {isLoadingError ? (
            <LoadFailure error={error} onRetry={refetch} />
          ) : (
            <CapacityField error={invalid} value={text} isLocked={isSaving} onChange={setTyped} />
          )}
          {invalid && <InputError textAlign="center">{invalid}</InputError>}
        </Coverable>
        <StickyBottomNav withShadow={false}>
          <Note
            message={translate('solarArrayInput.note')}
            leadingIcon={{ set: 'regular', name: 'CircleQuestion' }}
          />
          <Button
            variant="filled"
            action="primary"
            label={translate(hasCapacity ? 'Update' : 'Next')}
            loading={isSaving}
            inactive={isLoadingError}
            onPress={save}
            testID="array-size-save"
          />
        </StickyBottomNav>
      </KeyboardAvoidingView>
      <LoadingOverlay visible={isLoading} />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  size: { height: 48, fontSize: 34, fontWeight: 'bold' },
  room: { minWidth: 24, opacity: 0 },
  // To its left a finger finds it, too.
  field: { position: 'absolute', right: 0, width: 120, textAlign: 'right' },
});
