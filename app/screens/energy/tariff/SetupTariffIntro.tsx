/*
 * Introduces the tariff setup with a picture, a title and a short explanation, and leads on to the
 * list of suppliers. The picture is an animation or a still image, depending on the app's
 * configuration, and the texts and the button are the same for both.
 */
import { Image, useWindowDimensions } from 'react-native';
import { Button } from '#/components/Atoms/Button/Button';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { APP_CONFIG } from '#/config/appConfig';
import { getAnimation, images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { LottieView } from '#/platform/LottieView';

function Picture() {
  // A third of the window's height, which serves as a limit for the still image. The hook makes
  // the picture follow a rotation or a resized window.
  const maxHeight = useWindowDimensions().height / 3;
  // The animation is looked up for the core app alone. A false flag or a lookup without a result
  // both end in the image below.
  const source = APP_CONFIG.IS_CORE_APP && getAnimation('tariffSuccess');
  if (source) return <LottieView source={source} loop={false} style={{ height: 210 }} />;
  // At a window height of 600 the image gets 200, and at 900 it gets 240 rather than 300. The
  // const assertion keeps '100%' a literal type, as the style's width doesn't accept any string.
  const style = { width: '100%', height: Math.min(maxHeight, 240) } as const;
  return <Image source={images.tariffSetupImage} resizeMode="contain" style={style} />;
}

/** Says why we ask for the tariff, to those who haven't told it in the onboarding. */
export function SetupTariffIntro() {
  // The button uses push, which puts a new SelectSupplier on the stack even when one is already
  // there.
  const navigation = useAppStackNavigation();
  return (
    <ScreenFrame>
      <NavBar hasBackButton />
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', padding: 24 }}>
        <Stack gap="16">
          <Picture />
          <Text variant="title.sm" textAlign="center" accessibilityRole="header">
            {translate('tariffSettings.setupTitle')}
          </Text>
          <Text variant="body.regular" textAlign="center">
            {translate('tariffSettings.setupSubtitle')}
          </Text>
        </Stack>
      </ScrollView>
      <StickyBottomNav withShadow={false}>
        <Text variant="footnote.body" color="secondary.11" textAlign="center">
          {translate('tariffSettings.setupInfo')}
        </Text>
        <Button
          variant="filled"
          action="primary"
          label={translate('tariffSettings.setupButtonTitle')}
          onPress={() => navigation.push(AppStackRouteNames.SelectSupplier)}
          testID="tariff-intro-continue"
        />
      </StickyBottomNav>
    </ScreenFrame>
  );
}
