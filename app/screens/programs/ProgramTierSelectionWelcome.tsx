import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { getIsCoreApp } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useScreenBack } from '#/navigation/useScreenBack';
import { userProgramDetailDataSelector } from '#/redux/config/slice';
import { ProgramTierOptOutText, useAskToOptOut } from './OptOut';
import { ProgramNavBar } from './ProgramNavBar';

/** Names the program that the user may take part in. Going back means going without it. */
export function ProgramTierSelectionWelcome() {
  const navigation = useAppStackNavigation();
  const program = useSelector(userProgramDetailDataSelector)?.program_config;
  const askToOptOut = useAskToOptOut();
  useScreenBack(askToOptOut);
  return (
    <ScreenFrame testID="screen-tier-welcome">
      <ProgramNavBar
        hasBackButton={getIsCoreApp()}
        onBackPress={askToOptOut}
        testIDBackButton="button-navbar-back"
      />
      <ScrollView
        alwaysBounceVertical={false}
        tabIndex={0}
        contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', padding: 24, gap: 16 }}
      >
        <Text variant="title.md" textAlign="center" accessibilityRole="header">
          {translate('programTierSelection.welcomeScreen.title')}
        </Text>
        <Box gap="8">
          <Text variant="body.regular" textAlign="center">
            {translate('programTierSelection.welcomeScreen.subtitle')}
          </Text>
          <Text variant="title.sm" textAlign="center" color="text.link.fill">
            {program?.display_name}
          </Text>
        </Box>
        <Text variant="body.regular" textAlign="center">
          {translate('programTierSelection.welcomeScreen.body')}
        </Text>
      </ScrollView>
      <StickyBottomNav withShadow={false}>
        <Button
          variant="filled"
          action="primary"
          label={translate('programTierSelection.welcomeScreen.cta')}
          onPress={() => navigation.navigate(AppStackRouteNames.ProgramTierSelectionList)}
          testID="button-tiers-choose"
        />
        <ProgramTierOptOutText />
      </StickyBottomNav>
    </ScreenFrame>
  );
}
