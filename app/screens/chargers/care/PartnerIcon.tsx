import { Image } from 'react-native';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { readConfig } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { getEVSE } from '#/redux/evses/slice';

/** The mark of a maker that we work with. */
export function PartnerIcon({ testID }: { testID: string }) {
  const charger = useSelector(getEVSE);
  const uri = charger?.icon_alt || charger?.icon;
  if (!readConfig('FF_IN_PARTNERSHIP_FEATURES') || !charger?.is_partner || !uri) return null;
  return (
    <Box alignItems="center" gap="4" py="24">
      <Image source={{ uri }} style={{ width: 120, height: 32 }} resizeMode="contain" />
      <Text variant="footnote.body" textAlign="center" testID={testID}>
        {translate('chargerDetails.partnerText')}
      </Text>
    </Box>
  );
}
