import { type ReactNode, useState } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { LiveRegion } from '#/components/Atoms/LiveRegion/LiveRegion';
import { Text } from '#/components/Atoms/Text/Text';
import { NewListItem } from '#/components/legacy/NewListItem/NewListItem';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { OnboardingStepFooter } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepFooter';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import type { Failure } from '#/redux/createErrorAction';
import { FailureMessage } from '#/screens/support/FailureMessage';
import { LegacyColors } from '#/theme/legacyColors';
import { useMount } from '#/utils/hooks/useMount';
import { useImportCharger } from '../useImportCharger';
import { EaseeLogo } from './EaseeLogo';
import { type EaseeCharger, getEaseeChargers, setChargerPartner } from './easeeApi';

/** The chargers of the account. One that is alone needs no choice. */
function useEaseeChargers(accessToken: string) {
  const { isFocused } = useAppStackNavigation();
  const { isImporting, importCharger, error } = useImportCharger();
  const [chargers, setChargers] = useState<EaseeCharger[]>();
  const [hasFailed, setHasFailed] = useState(false);
  const [isSharing, setIsSharing] = useState(false);

  async function connect(id: string) {
    setIsSharing(true);
    try {
      await setChargerPartner(accessToken, id);
      // Whoever has gone back meanwhile gets the charger all the same.
      importCharger({ provider: 'Easee', serialNumber: id, isInBackground: !isFocused() });
    } catch {
      setHasFailed(true);
      if (!isFocused()) {
        SnackbarProvider.show({ type: 'ERROR', message: translate('easee.pairing.apiError') });
      }
    }
    setIsSharing(false);
  }

  async function load() {
    try {
      const found = await getEaseeChargers(accessToken);
      setChargers(found);
      if (found.length === 1 && isFocused()) await connect(found[0].id);
    } catch {
      setHasFailed(true);
    }
  }

  useMount(() => {
    load();
  });
  const isBusy = (!chargers && !hasFailed) || isSharing || isImporting;
  return { chargers, hasFailed, isBusy, connect, error };
}

type PageProps = { title: string; body?: string; children?: ReactNode; button: ReactNode };

const Page = ({ title, body, children, button }: PageProps) => (
  <>
    <LiveRegion text={`${title}. ${body ?? ''}`} gap="16">
      <EaseeLogo />
      <Text variant="title.sm" accessibilityRole="header">
        {title}
      </Text>
      {body && <Text variant="body.regular">{body}</Text>}
    </LiveRegion>
    {children}
    <OnboardingStepFooter>{button}</OnboardingStepFooter>
  </>
);

const EaseeError = ({ title, body }: { title: string; body: string }) => {
  const { goBack } = useAppStackNavigation();
  const button = (
    <Button
      variant="filled"
      action="primary"
      label={translate('easee.selectCharger.back')}
      onPress={goBack}
    />
  );
  return <Page title={title} body={body} button={button} />;
};

type Choice = {
  chargers: EaseeCharger[];
  error: Failure | null;
  onSubmit: (id: string) => void;
};

function EaseeChargers({ chargers, error, onSubmit }: Choice) {
  const only = chargers.length === 1 ? chargers[0] : undefined;
  const [chosen, setChosen] = useState(only?.id);
  const button = (
    <>
      <FailureMessage about={chosen} error={error} />
      <Button
        variant="filled"
        action="primary"
        label={translate('easee.selectCharger.next')}
        inactive={!chosen}
        onPress={() => chosen && onSubmit(chosen)}
      />
    </>
  );
  const texts = only
    ? { title: translate('howYouChargeAtHomeScreen.titleRequired') }
    : {
        title: translate('easee.selectCharger.multipleChargers.title'),
        body: translate('easee.selectCharger.multipleChargers.explained'),
      };
  return (
    <Page {...texts} button={button}>
      <Box mt="8">
        {chargers.map(({ id }) => (
          <NewListItem
            key={id}
            iconName="Plug"
            colorIcon={LegacyColors.BRAND_PRIMARY}
            title={id}
            tickboxSelected={id === chosen}
            onPress={() => setChosen(id)}
            // The row's icon stands below the text.
            containerStyle={{ marginHorizontal: -12 }}
          />
        ))}
      </Box>
    </Page>
  );
}

/** Which charger of the Easee account is to be steered. */
export function SelectEaseeCharger() {
  const { accessToken } = useAppRoute<'SelectEaseeCharger'>().params;
  const { chargers, hasFailed, isBusy, connect, error } = useEaseeChargers(accessToken);
  return (
    <OnboardingStepContainer fetching={isBusy}>
      {hasFailed ? (
        <EaseeError
          title={translate('easee.selectCharger.apiError.title')}
          body={translate('easee.selectCharger.apiError.explained')}
        />
      ) : chargers?.length ? (
        <EaseeChargers chargers={chargers} error={error} onSubmit={connect} />
      ) : (
        chargers && (
          <EaseeError
            title={translate('easee.selectCharger.notFound.title')}
            body={translate('easee.selectCharger.notFound.explained')}
          />
        )
      )}
    </OnboardingStepContainer>
  );
}
