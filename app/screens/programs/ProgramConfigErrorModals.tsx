import { useEffect } from 'react';
import { Image } from 'react-native';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { APP_CONFIG } from '#/config/appConfig';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { userProgramDetailErrorSelector } from '#/redux/config/slice';
import { openEmailClient } from '#/utils/mail';
import { LogoutButton } from '../onboarding/LogoutButton';

type ErrorModalProps = {
  failure: 'main' | 'agreement' | 'tier' | 'optOut';
  /** The app can't go on without what has failed. */
  isBlocking?: boolean;
};

const getBody = ({ failure, isBlocking }: ErrorModalProps) => {
  if (failure !== 'main') return `programTierSelection.errorModals.${failure}.body` as const;
  const kind = isBlocking ? 'blockingBody' : 'nonBlockingBody';
  return `programTierSelection.errorModals.main.${kind}` as const;
};

/** The sheet that blocks the app closes once the program is there: it is asked for again. */
function useWayOut(isBlocking = false) {
  const error = useSelector(userProgramDetailErrorSelector);
  useEffect(() => {
    if (isBlocking && !error) BottomModalProvider.hide();
  }, [isBlocking, error]);
}

function ErrorModal(props: ErrorModalProps) {
  useWayOut(props.isBlocking);
  const body = getBody(props);
  return (
    <Box alignItems="center" gap="16">
      {images.programConfigError && (
        <Image
          source={images.programConfigError}
          style={{ width: 160, height: 120 }}
          resizeMode="contain"
        />
      )}
      <Text variant="title.xs" textAlign="center" accessibilityRole="header">
        {translate(`programTierSelection.errorModals.${props.failure}.title`)}
      </Text>
      <Text variant="body.regular" textAlign="center">
        {translate(`${body}.1`)}
        <Text
          variant="body.regular"
          accessibilityRole="link"
          color="text.link.fill"
          style={{ textDecorationLine: 'underline' }}
          onPress={() => openEmailClient({ to: APP_CONFIG.EMAIL_SUPPORT, subject: '', body: '' })}
        >
          {translate('programTierSelection.errorModals.main.customerService')}
        </Text>
        {translate(`${body}.2`)}
      </Text>
      {props.isBlocking ? (
        <LogoutButton testID="button-program-logout" />
      ) : (
        <Box width="100%">
          <Button
            variant="filled"
            action="primary"
            label={translate('programTierSelection.errorModals.tryAgain')}
            onPress={BottomModalProvider.hide}
          />
        </Box>
      )}
    </Box>
  );
}

const show = (props: ErrorModalProps) =>
  BottomModalProvider.show({
    children: <ErrorModal {...props} />,
    options: { withCloseIcon: !props.isBlocking },
  });

/** What the user hears when a request of the utility's program has failed. */
export const ProgramConfigErrorModals = {
  showMainErrorModal: (isBlocking = true) => show({ failure: 'main', isBlocking }),
  showAgreementErrorModal: () => show({ failure: 'agreement' }),
  showTierSelectionErrorModal: () => show({ failure: 'tier' }),
  showOptOutErrorModal: () => show({ failure: 'optOut' }),
};
