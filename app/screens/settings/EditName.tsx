import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { Input } from '#/components/Molecules/Input/Input';
import { KeyboardAvoidingScrollView } from '#/components/Molecules/KeyboardAvoidingScrollView/KeyboardAvoidingScrollView';
import { LargeHeaderText } from '#/components/Molecules/LargeHeaderText/LargeHeaderText';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { Note } from '#/components/Molecules/Note/Note';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { getSettingsCarId } from '#/redux/carsById/slice';
import { carCreationErrorSelector, carCreationFetchingSelector } from '#/redux/createCar/slice';
import { useLeaveRemovedCar } from '../carSettings/useLeaveRemovedCar';

const MAX_LENGTH = 200;

type EditNameProps = {
  value?: string;
  title: string;
  subTitle?: string;
  inputLabel: string;
  placeholder: string;
  /** What the field says when the name is empty. */
  validationErrorMessage: string;
  submitButtonTitle: string;
  onConfirmPress: (name: string) => void;
  /** Takes the place of the above for a name that nobody has touched. */
  onUntouched?: () => void;
  /** Why the name wasn't saved. */
  errorMessage?: string;
  clearError?: () => void;
  isUpdating?: boolean;
};

/** Asks for a name. Whoever opened it saves the name and closes the screen. */
function EditName({ value, errorMessage, clearError, ...props }: EditNameProps) {
  const [typed, setTyped] = useState<string>();
  const name = typed ?? value ?? '';
  const [isEmptyRefused, setIsEmptyRefused] = useState(false);
  const confirm = () => {
    Keyboard.dismiss();
    const trimmed = name.trim();
    setIsEmptyRefused(trimmed === '');
    if (!trimmed) return;
    if (typed === undefined && props.onUntouched) props.onUntouched();
    else props.onConfirmPress(trimmed);
  };
  return (
    <ScreenFrame>
      <NavBar hasBackButton />
      <KeyboardAvoidingScrollView
        keyboardViewProps={{ keyboardVerticalOffset: 20 }}
        scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}
      >
        <LargeHeaderText
          title={props.title}
          body={props.subTitle}
          containerProps={{ px: '8', mb: '8' }}
        />
        <Box px="16">
          <Input
            autoFocus
            label={props.inputLabel}
            placeholder={props.placeholder}
            value={name}
            onChangeText={(text) => {
              setTyped(text);
              setIsEmptyRefused(false);
              if (errorMessage) clearError?.();
            }}
            hasError={isEmptyRefused}
            errorText={props.validationErrorMessage}
            hintText={
              name.length > MAX_LENGTH
                ? translate('carName.inputHint', { maxCarNameLength: MAX_LENGTH })
                : undefined
            }
            returnKeyType="done"
            onSubmitEditing={confirm}
            testID="edit-name"
          />
        </Box>
        <StickyBottomNav withShadow={false} shouldFillBottom>
          {errorMessage && (
            <Note
              variant="caution"
              leadingIcon={{ set: 'solid', name: 'CircleExclamation' }}
              message={errorMessage}
              onPress={clearError}
            />
          )}
          <Button
            variant="filled"
            action="primary"
            label={props.submitButtonTitle}
            onPress={confirm}
            testID="button-save-name"
          />
        </StickyBottomNav>
      </KeyboardAvoidingScrollView>
      <LoadingOverlay visible={props.isUpdating} />
    </ScreenFrame>
  );
}

/** The name by which the app calls a car. */
export function EditCarName() {
  const navigation = useAppStackNavigation();
  const { params } = useAppRoute<'EditCarName'>();
  const error = useSelector(carCreationErrorSelector);
  useLeaveRemovedCar(useSelector(getSettingsCarId));
  // The next opening begins without it.
  useEffect(() => params.clearError, [params.clearError]);
  return (
    <EditName
      {...params}
      onUntouched={navigation.goBack}
      title={translate('carName.title')}
      subTitle={translate('carName.subtitle')}
      inputLabel={translate('carName.inputLabel')}
      placeholder={translate('carName.inputPlaceholder')}
      validationErrorMessage={translate('carName.emptyName')}
      submitButtonTitle={translate('carName.inputButtonTitle')}
      errorMessage={error?.message}
      isUpdating={useSelector(carCreationFetchingSelector)}
    />
  );
}

/** The full name of the person who agrees to something. */
export const EditUserName = () => (
  <EditName
    {...useAppRoute<'EditUserName'>().params}
    title={translate('editUserName.title')}
    inputLabel={translate('editUserName.inputLabel')}
    placeholder={translate('editUserName.placeholder')}
    validationErrorMessage={translate('editUserName.validationError')}
    submitButtonTitle={translate('editUserName.submitButton')}
  />
);
