import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { InfoItem } from '#/components/Molecules/InfoItem/InfoItem';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { APP_CONFIG } from '#/config/appConfig';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useGetSolarSettings } from '../queries';

type Item = { icon: IconName<'light'>; title: TranslationKey; subtitle: TranslationKey };

const WITHOUT_MODES: Item[] = [
  { icon: 'Sun', title: 'solarSetup.titleItem1', subtitle: 'solarSetup.subtitleItem1' },
  { icon: 'Bolt', title: 'solarSetup.titleItem2', subtitle: 'solarSetup.subtitleItem2' },
  { icon: 'PiggyBank', title: 'solarSetup.titleItem3', subtitle: 'solarSetup.subtitleItem3' },
];

const HARDWARE: Item = {
  icon: 'Signal',
  title: 'solarSetup.titleItemHardware',
  subtitle: 'solarSetup.subtitleItemHardware',
};
const SOFTWARE: Item = {
  icon: 'Signal',
  title: 'solarSetup.titleItemSoftware',
  subtitle: 'solarSetup.subtitleItemSoftware',
};
const SOLAR_ONLY: Item = {
  icon: 'Sun',
  title: 'solarSetup.titleItemSolarOnlyMode',
  subtitle: 'solarSetup.subtitleItemSolarOnlyMode',
};
const SOLAR_SMART: Item = {
  icon: 'ClockLeaf',
  title: 'solarSetup.titleItemSolarSmartCharging',
  subtitle: 'solarSetup.subtitleItemSolarSmartCharging',
};

/** What the sun can do, by what the user's equipment supports. */
function getInfoConfig(mode?: string | null): Item[] {
  if (!mode || mode === 'UNAVAILABLE') return WITHOUT_MODES;
  if (mode === 'HARDWARE') return [HARDWARE, SOLAR_ONLY, SOLAR_SMART];
  return [SOFTWARE, SOLAR_SMART, SOLAR_ONLY];
}

export function SolarIntro() {
  const navigation = useAppStackNavigation();
  const { data: settings, isLoading } = useGetSolarSettings();
  const bar = <NavBar hasBackButton title={translate('smartTab.titleSolar')} />;
  if (isLoading) {
    return (
      <ScreenFrame>
        {bar}
        <LoadingOverlay visible />
      </ScreenFrame>
    );
  }
  return (
    <ScreenFrame>
      {bar}
      <ScrollView contentContainerStyle={{ paddingHorizontal: 24, paddingBottom: 16 }}>
        <Box gap="16" pb="24">
          <Text variant="title.sm" accessibilityRole="header">
            {translate('solarSetup.title')}
          </Text>
          <Text variant="body.regular">{translate('solarSetup.subtitle')}</Text>
        </Box>
        <Box gap="24">
          {getInfoConfig(settings?.supported_solar_mode).map(({ icon, title, subtitle }) => (
            <InfoItem
              key={title}
              iconName={icon}
              title={translate(title)}
              subtitle={translate(subtitle)}
            />
          ))}
        </Box>
      </ScrollView>
      <StickyBottomNav withShadow={false}>
        <Button
          variant="filled"
          action="primary"
          label={translate('solarSetup.button1Title')}
          onPress={() => navigation.navigate(AppStackRouteNames.SolarArrayInput)}
          testID="solar-set-up"
        />
        <Button
          variant="text"
          action="primary"
          label={translate('solarSetup.button2Title')}
          onPress={() =>
            navigation.push(AppStackRouteNames.Webview, { source: APP_CONFIG.SOLAR_INFO_URL })
          }
          testID="solar-learn-more"
        />
      </StickyBottomNav>
    </ScreenFrame>
  );
}
