import { useCallback } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Button } from '#/components/Atoms/Button/Button';
import { OnboardingContainer } from '#/components/Organisms/OnboardingContainer/OnboardingContainer';
import { APP_CONFIG } from '#/config/appConfig';
import { ChargerMakes } from '#/config/enumerations';
import { type AnimationName, getAnimation } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { CAUTION_DISC_TINT, DISC_TINT } from '#/theme/brandColour';
import { openLink } from '#/utils/openLink';
import { safeObjectValue } from '#/utils/safeObjectValue';

type ChargerErrorProps = {
  title?: string;
  description?: string;
  /** The onboarding goes on without a result, too. */
  onContinue?: () => void;
  /** To go on is the second choice. */
  isResultNeeded?: boolean;
  buttonSupportTitle: string;
  onSupportPress: () => void;
  buttonInfoTitle?: string;
  onMoreInfoPress?: () => void;
  /** Opens a page about it, below all other ways on. */
  onFindOutMorePress?: () => void;
  onBackPress?: () => void;
  animationOverride?: AnimationName;
  chargerMake?: ChargerMakes;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

const GUIDES = {
  [ChargerMakes.Wallbox]: APP_CONFIG.WALLBOX_SUPPORT_URL,
  [ChargerMakes.Zaptec]: APP_CONFIG.ZAPTEC_SUPPORT_URL,
};

/** The result of a set-up, good or bad: an animation, what it means, and what to do. */
export function ChargerError({
  onContinue,
  isResultNeeded = false,
  buttonSupportTitle,
  onSupportPress,
  buttonInfoTitle,
  onMoreInfoPress,
  onFindOutMorePress,
  animationOverride = 'chargerUnsupported',
  chargerMake,
  containerStyle,
  testID = 'chargerError',
  ...page
}: ChargerErrorProps) {
  const source = getAnimation(animationOverride) ?? getAnimation('chargerUnsupported');
  const colorFilters = animationOverride === 'chargerSuccess' ? DISC_TINT : CAUTION_DISC_TINT;
  const guide = chargerMake && safeObjectValue(GUIDES, chargerMake);
  const Footer = useCallback(() => {
    const help = {
      label: buttonSupportTitle,
      onPress: onSupportPress,
      testID: `button-${testID}-buttonSupport`,
    };
    const goOn = onContinue && {
      label: translate('Continue'),
      onPress: onContinue,
      testID: `button-${testID}-continue`,
    };
    const [first, second] = isResultNeeded || !goOn ? [help, goOn] : [goOn, help];
    return (
      <>
        <Button variant="filled" action="primary" {...first} />
        {second && <Button variant="outline" action="primary" {...second} />}
        {buttonInfoTitle && onMoreInfoPress && (
          <Button
            variant="text"
            action="primary"
            label={buttonInfoTitle}
            onPress={onMoreInfoPress}
            testID={`button-${testID}-buttonMoreInfo`}
          />
        )}
        {onFindOutMorePress && (
          <Button
            variant="text"
            action="primary"
            label={translate('FindOutMore')}
            onPress={onFindOutMorePress}
            testID={`button-${testID}-findOutMore`}
          />
        )}
      </>
    );
  }, [
    onContinue,
    isResultNeeded,
    buttonSupportTitle,
    onSupportPress,
    buttonInfoTitle,
    onMoreInfoPress,
    onFindOutMorePress,
    testID,
  ]);
  return (
    <OnboardingContainer
      {...page}
      animation={source && { source, loop: false, colorFilters }}
      contentContainerStyle={containerStyle}
      FooterComponent={Footer}
      testIDButtonBack={`button-${testID}-back`}
      testIDTitle={`text-${testID}-title`}
      testIDDescription={`text-${testID}-description`}
    >
      {guide && (
        <Button
          variant="text"
          action="primary"
          label={translate('wallbox.intro.descriptionLink')}
          onPress={() => openLink(guide)}
          testID="wallbox-charger-link"
        />
      )}
    </OnboardingContainer>
  );
}
