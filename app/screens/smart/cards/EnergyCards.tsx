import { useState } from 'react';
import { Image, Pressable } from 'react-native';
import { useSelector } from 'react-redux';
import { Analytics } from '#/analytics/Analytics';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import type { IllustrationName } from '#/components/Atoms/Illustration/illustrations.generated';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { getCurrentScene } from '#/navigation/navigationService';
import { tariffDataSelector } from '#/redux/userProfile/slice';
import { useToggleFeature } from '#/redux/userProfile/useToggleFeature';

type EntryProps = {
  kind: 'tariff' | 'solar';
  illustration: IllustrationName;
  title: string;
  subtitle: string;
  onPress: () => void;
};

/** The way to one part of the home's energy. */
const EnergyCard = ({ kind, illustration, title, subtitle, onPress }: EntryProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={{ flex: 1 }}
    testID={`card-${kind}`}
  >
    {({ pressed }) => (
      <Box
        p="16"
        gap="12"
        borderRadius="cards.default"
        background={`cards.illustrationCard.${kind}.${pressed ? 'pressed' : 'active'}.fill`}
      >
        <Illustration
          name={illustration}
          width={72}
          height={72}
          background={`illustrations.cards.IllustrationCard.${kind}.${pressed ? 'pressed' : 'default'}.fill`}
        />
        <Box direction="row" alignItems="flex-end" justifyContent="space-between" gap="4">
          <Box shrink={1}>
            <Text
              color={`text.cards.illustrationCard.${kind}.title.fill`}
              {...fontTokens('text.cards.illustrationCard.title.semibold')}
            >
              {title}
            </Text>
            <Text
              color={`text.cards.illustrationCard.${kind}.subtitle.fill`}
              {...fontTokens('text.cards.illustrationCard.subtitle.regular')}
            >
              {subtitle}
            </Text>
          </Box>
          <Icon
            set="regular"
            name="ChevronRight"
            size="xs"
            fill="icon.cards.illustrationCard.fill"
          />
        </Box>
      </Box>
    )}
  </Pressable>
);

type SupplierProps = { picture: string; onPress: () => void; onError: () => void };

/** The partner whose tariff the user has, as a picture. */
const TariffSupplierCard = ({ picture, onPress, onError }: SupplierProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={translate('smartTab.titleYourTariff')}
    onPress={onPress}
    style={{ flex: 1 }}
  >
    {({ pressed }) => (
      <Box
        flex={1}
        minHeight={160}
        borderRadius="cards.default"
        overflow="hidden"
        opacity={pressed ? 0.5 : 1}
      >
        <Image
          source={{ uri: picture }}
          onError={onError}
          resizeMode="cover"
          style={{ position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 }}
          testID="image-container"
        />
      </Box>
    )}
  </Pressable>
);

type EnergyProps = { hasTariff: boolean; onPressTariff: () => void; onPressSolar: () => void };

/** The tariff and the solar panels behind the charging. */
export function EnergyCards({ hasTariff, onPressTariff, onPressSolar }: EnergyProps) {
  const tariff = useSelector(tariffDataSelector);
  const hideSolar = useToggleFeature('HIDE_SOLAR');
  const isPartner = APP_CONFIG.FF_IN_PARTNERSHIP_FEATURES && tariff?.is_partner;
  const partner = isPartner && tariff.card_small;
  // Without its picture the partner's card would be empty.
  const [missing, setMissing] = useState<string>();
  const solar = translate('smartTab.titleSolar');
  const openSolar = () => {
    Analytics.logButtonPressed({
      buttonLabel: solar,
      buttonName: 'solar-card',
      screenName: getCurrentScene({ findScreenWithinTabStack: true }) ?? '',
    });
    onPressSolar();
  };
  return (
    <Box>
      <ListHeader title={translate('smartTab.headerEnergy')} />
      <Box direction="row" gap="12">
        {partner && partner !== missing ? (
          <TariffSupplierCard
            picture={(hideSolar && tariff.card_large) || partner}
            onPress={onPressTariff}
            onError={() => setMissing(partner)}
          />
        ) : (
          <EnergyCard
            kind="tariff"
            illustration="Electricity"
            title={translate('smartTab.titleTariff')}
            subtitle={translate(hasTariff ? 'smartTab.titleYourTariff' : 'smartTab.titleAddTariff')}
            onPress={onPressTariff}
          />
        )}
        {!hideSolar && (
          <EnergyCard
            kind="solar"
            illustration="SolarThick"
            title={solar}
            subtitle={translate('smartTab.describeSolar')}
            onPress={openSolar}
          />
        )}
      </Box>
    </Box>
  );
}
