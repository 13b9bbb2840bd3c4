import { memo } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { FormInput } from '#/components/Molecules/Input/FormInput';
import { KeyboardAvoidingScrollView } from '#/components/Molecules/KeyboardAvoidingScrollView/KeyboardAvoidingScrollView';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getProgramDetailRequest, userProgramDetailDataSelector } from '#/redux/config/slice';
import type { UserProgramDetail } from '#/redux/config/types';
import { openLink } from '#/utils/openLink';
import { EMAIL_PATTERN } from '#/utils/validators';
import { MissingProgram } from '../MissingProgram';
import { ProgramNavBar } from '../ProgramNavBar';
import { ProgramVerificationForceModal } from './ProgramVerificationForceModal';
import { useGetUserProgramVerificationDataQuery, type VerificationValueType } from './queries';

const FIELDS = {
  email: {
    description: 'programVerification.descriptionEmail',
    label: 'programVerification.inputPlaceholderEmail',
    footer: 'programVerification.footerEmail',
    rules: { required: true, pattern: EMAIL_PATTERN },
    keyboardType: 'email-address',
    testID: 'input-login-email',
  },
  account_number: {
    description: 'programVerification.descriptionAccount',
    label: 'programVerification.inputPlaceholderAccount',
    footer: 'programVerification.footerAccount',
    rules: { required: true, pattern: /\S/ },
    keyboardType: 'default',
    testID: 'input-login-account',
  },
} as const;

const getValueType = ({
  user_verification_options: options,
}: UserProgramDetail['program_config']) =>
  Array.isArray(options) && options.includes('EMAIL') ? 'email' : 'account_number';

const isMatch = (found: unknown) => Array.isArray(found) && found.length > 0;

/** Looks the customer up. Whom nobody finds may have the utility look. */
function useVerification(valueType: VerificationValueType, supplierName: string) {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { control, formState, handleSubmit, watch } = useForm({
    defaultValues: { email: '', account_number: '' },
  });
  // Bills print account numbers in groups.
  const value = watch(valueType).replace(/\s/g, '');
  const { isFetching, refetch } = useGetUserProgramVerificationDataQuery(valueType, value);

  const showPartner = () => {
    dispatch(getProgramDetailRequest());
    if (navigation.isFocused()) navigation.replace(AppStackRouteNames.ProgramPartnerInfo);
  };
  const submit = handleSubmit(async () => {
    Keyboard.dismiss();
    // After a failure the data may be that of an earlier look-up.
    const { data, isError } = await refetch();
    if ((isMatch(data) && !isError) || !navigation.isFocused()) return;
    const customer = { supplierName, valueType, value };
    BottomModalProvider.show({
      children: <ProgramVerificationForceModal {...customer} onSuccess={showPartner} />,
    });
  });
  const hasError = Boolean(formState.errors[valueType]);
  return { control, hasError, isFetching, submit };
}

function VerificationForm({ program }: { program: UserProgramDetail }) {
  const { program_url: url } = program.program_config;
  const supplierName =
    program.supplier_display_name || translate('programVerification.utilityDefaultName');
  const valueType = getValueType(program.program_config);
  const { description, footer, label, ...field } = FIELDS[valueType];
  const { control, hasError, isFetching, submit } = useVerification(valueType, supplierName);
  return (
    <KeyboardAvoidingScrollView scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}>
      <Box px="24" pt="16" gap="16">
        <Text variant="title.sm" accessibilityRole="header">
          {translate('programVerification.title')}
        </Text>
        <Text variant="body.regular">{translate(description, { supplierName })}</Text>
        <FormInput
          key={valueType}
          control={control}
          name={valueType}
          label={translate(label)}
          placeholder={translate(label)}
          hasError={hasError}
          errorText={valueType === 'email' ? translate('EMAIL_INVALID_MESSAGE') : undefined}
          editable={!isFetching}
          autoCapitalize="none"
          returnKeyType="done"
          onSubmitEditing={() => submit()}
          {...field}
        />
        <Text variant="footnote.body">{translate(footer, { supplierName })}</Text>
      </Box>
      <StickyBottomNav withShadow={false} shouldFillBottom>
        <Button
          variant="filled"
          action="primary"
          label={translate('programVerification.primaryAction')}
          loading={isFetching}
          onPress={() => submit()}
          testID="verification-submit-button"
        />
        {url && (
          <Button
            variant="text"
            action="primary"
            label={translate('programVerification.secondaryAction')}
            onPress={() => openLink(url)}
            testID="verification-about-button"
          />
        )}
      </StickyBottomNav>
    </KeyboardAvoidingScrollView>
  );
}

/** Proves that the user is a customer of the program's utility. */
export const ProgramVerification = memo(() => {
  const program = useSelector(userProgramDetailDataSelector);
  return (
    <ScreenFrame testID="screen-verification">
      <ProgramNavBar hasBackButton />
      {program ? <VerificationForm program={program} /> : <MissingProgram />}
    </ScreenFrame>
  );
});
