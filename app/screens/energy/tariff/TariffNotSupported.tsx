import type { ComponentProps } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { InfoItem } from '#/components/Molecules/InfoItem/InfoItem';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { APP_CONFIG } from '#/config/appConfig';
import { OnboardingStep } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { isOnboardingInProgress, nextOnboardingStep } from '#/redux/onboarding/slice';
import { isSteeringHiddenSelector, tariffDataSelector } from '#/redux/userProfile/slice';
import { returnFromRequest } from './returnFromRequest';

type Item = ComponentProps<typeof InfoItem>;

/** What smart charging does without the tariff. */
const getAbilities = (): Item[] => [
  {
    iconName: 'Bolt',
    overlayIconName: 'Check',
    title: translate('tariffNotSupported.smartChargeTitle'),
    subtitle: translate('tariffNotSupported.smartChargeSubTitle'),
  },
  {
    iconName: 'Leaf',
    overlayIconName: 'Check',
    title: translate('tariffNotSupported.carbonInfoTitle'),
    subtitle: translate('tariffNotSupported.carbonInfoSubTitle'),
  },
];

/** What can't be told without it. */
const getLacks = (): Item[] => [
  {
    iconName: 'Coins',
    iconColor: 'secondary.3',
    overlayIconName: 'Xmark',
    overlayIconBackgroundColor: 'caution.10',
    title: translate('tariffNotSupported.costInfoTitle'),
    subtitle: translate('tariffNotSupported.costInfoSubTitle'),
  },
];

/** Says what happens until the support team has added the user's tariff. */
export function TariffNotSupported() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { titleOverride, subtitleOverride } = useAppRoute<'TariffNotSupported'>().params;
  const isOnboarding = useSelector(isOnboardingInProgress);
  const isSteeringHidden = useSelector(isSteeringHiddenSelector);
  // Until then an earlier tariff goes on, and with it all that is said of costs.
  const hasTariff = Boolean(useSelector(tariffDataSelector)?.id);
  const items = hasTariff ? [] : [...(isSteeringHidden ? [] : getAbilities()), ...getLacks()];
  const goOn = () => {
    if (isOnboarding) dispatch(nextOnboardingStep({ currentStep: OnboardingStep.TariffSetup }));
    else returnFromRequest();
  };
  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        testIDBackButton="button-enterTariff-back"
        rightIcon={{ set: 'solid', name: 'CircleInfo', size: 'md', fill: 'icon.default.fill' }}
        onRightIconPress={() =>
          navigation.push(AppStackRouteNames.Webview, {
            source: APP_CONFIG.TARIFF_NOT_SUPPORTED_URL,
          })
        }
        testIDRightIcon="tariff-not-supported-help"
      />
      <ScrollView contentContainerStyle={{ paddingHorizontal: 24, paddingBottom: 16 }}>
        <Stack gap="16">
          <Text variant="title.sm" textAlign="center" accessibilityRole="header">
            {titleOverride || translate('tariffNotSupported.title')}
          </Text>
          <Text variant="body.regular" textAlign="center">
            {hasTariff
              ? translate('enterTariffScreen.requestModalText')
              : subtitleOverride || translate('tariffNotSupported.subtitle')}
          </Text>
          {items.map((item) => (
            <InfoItem key={item.title} {...item} />
          ))}
        </Stack>
      </ScrollView>
      <StickyBottomNav withShadow={false}>
        <Text variant="footnote.body" color="secondary.11" textAlign="center">
          {translate('tariffNotSupported.note')}
        </Text>
        <Button
          variant="filled"
          action="primary"
          label={translate('Continue')}
          onPress={goOn}
          testID="tariff-not-supported-continue"
        />
      </StickyBottomNav>
    </ScreenFrame>
  );
}
