import { useWindowDimensions } from 'react-native';
import { ContentCard } from '#/components/Molecules/Card/ContentCard';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { OnboardingContainer } from '#/components/Organisms/OnboardingContainer/OnboardingContainer';
import { APP_CONFIG } from '#/config/appConfig';
import { OnboardingStep } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { refetchFailures } from '#/utils/queryClient';
import { FinishStepButton } from '../../onboarding/FinishStepButton';
import { useGetUserTariffInfo } from '../queries';
import { TariffDescription } from './TariffDescription';
import { TariffNameCard } from './TariffNameCard';

const Footer = () => (
  <FinishStepButton step={OnboardingStep.TariffSetup} testID="button-tariffSuccess-continue" />
);

/** Confirms the tariff that was chosen in the onboarding. */
export function TariffSuccess() {
  const { width } = useWindowDimensions();
  const { userProfile, tariff, supplier, isLoading, error } = useGetUserTariffInfo();
  const isMissing = error !== null && !tariff;
  const partner = userProfile?.tariff_data;
  const card = APP_CONFIG.FF_IN_PARTNERSHIP_FEATURES && partner?.is_partner && partner.card_large;
  return (
    <OnboardingContainer
      testIDButtonBack="button-tariffSuccess-back"
      headline={isMissing ? undefined : translate('tariffSuccessScreen.headline')}
      testIDHeadline="text-tariffSuccess-title"
      title={tariff ? [supplier?.name, tariff.name].filter(Boolean).join(': ') : undefined}
      imageSource={card ? { uri: card } : undefined}
      imageStyle={{ width, aspectRatio: 1.875, marginBottom: 16 }}
      illustrationProps={{ name: 'Electricity', width: 120, height: 120 }}
      loading={isLoading}
      FooterComponent={Footer}
    >
      {tariff && (
        <>
          <TariffNameCard supplierName={supplier?.name} tariffName={tariff.name} />
          <ContentCard gap="4" px="24">
            <TariffDescription tariff={tariff} />
          </ContentCard>
        </>
      )}
      {isMissing && <LoadFailure error={error} onRetry={refetchFailures} />}
    </OnboardingContainer>
  );
}
