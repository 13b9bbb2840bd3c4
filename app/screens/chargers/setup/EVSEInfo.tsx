import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { Note } from '#/components/Molecules/Note/Note';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { getAppName, getFAQsURL, getIsCoreApp } from '#/config/appConfig';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';

/** A client's edition says whose service it is. */
const getIntroduction = () =>
  (getIsCoreApp() ? '' : translate('poweredBy', { appName: getAppName() })) +
  translate('eVSEInfo.info1');

const Paragraph = ({ text }: { text: TranslationKey }) => (
  <Text variant="body.regular">{translate(text)}</Text>
);

const Heading = ({ text }: { text: TranslationKey }) => (
  <Text variant="title.xs" accessibilityRole="header">
    {translate(text)}
  </Text>
);

/** Why a charger may not be found, and who helps. */
export function EVSEInfo() {
  const navigation = useAppStackNavigation();
  const { onEmailSupportPress } = useAppRoute<'EvseInfo'>().params;
  return (
    <ScreenFrame>
      <NavBar hasBackButton title={translate('Help')} testIDBackButton="button-navBar-left" />
      <ScrollView alwaysBounceVertical={false}>
        <Box gap="16" px="24" pt="8" pb="24">
          <Text variant="body.regular">{getIntroduction()}</Text>
          <Paragraph text="eVSEInfo.info2" />
          <Heading text="eVSEInfo.title1" />
          <Paragraph text="eVSEInfo.info3" />
          <Text variant="body.semibold">{translate('eVSEInfo.info4Headline')}</Text>
          <Paragraph text="eVSEInfo.info5" />
          <Note message={translate('eVSEInfo.tipBubbleSubtitle')} />
          <Heading text="eVSEInfo.title2" />
          <Paragraph text="eVSEInfo.info6" />
          <Paragraph text="eVSEInfo.info7" />
          <Paragraph text="eVSEInfo.info8" />
        </Box>
      </ScrollView>
      <StickyBottomNav>
        <Button
          variant="text"
          action="primary"
          label={translate('eVSEInfo.button1Title')}
          onPress={() => navigation.push(AppStackRouteNames.Webview, { source: getFAQsURL() })}
        />
        <Button
          variant="outline"
          action="primary"
          label={translate('eVSEInfo.button2Title')}
          onPress={onEmailSupportPress}
        />
        <Button
          variant="filled"
          action="primary"
          label={translate('Back')}
          onPress={navigation.goBack}
        />
      </StickyBottomNav>
    </ScreenFrame>
  );
}
