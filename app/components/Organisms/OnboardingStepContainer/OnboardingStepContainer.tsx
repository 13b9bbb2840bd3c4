import { memo, type ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Box, type BoxProps } from '#/components/Atoms/Box/Box';
import type { Colour } from '#/components/Atoms/Box/styleValues';
import { Icon } from '#/components/Atoms/Icon/Icon';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';

type OnboardingStepContainerProps = BoxProps & {
  title?: string;
  description?: string;
  iconName?: IconName<'regular'>;
  iconColor?: Colour;
  titleStyle?: StyleProp<TextStyle>;
  testIDTitle?: string;
  testIDDescription?: string;
  childrenContainerStyle?: StyleProp<ViewStyle>;
  forceNoScroll?: boolean;
  fetching?: boolean;
  onBackPress?: () => void;
  testIDButtonBack?: string;
};

type BodyProps = { isFixed: boolean; children: ReactNode };

const OnboardingStepContentContainer = ({ isFixed, children }: BodyProps) =>
  isFixed ? (
    <View style={[styles.body, styles.fixed]} testID="staticView-onboardingStep">
      {children}
    </View>
  ) : (
    <ScrollView
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.body}
      testID="scrollView-onboardingStep"
    >
      {children}
    </ScrollView>
  );

/** The page of one step: what is asked above, how to answer below. */
export const OnboardingStepContainer = memo((props: OnboardingStepContainerProps) => {
  const {
    title,
    description,
    iconName,
    iconColor = 'icon.default.fill',
    titleStyle,
    testIDTitle,
    testIDDescription,
    children,
    childrenContainerStyle,
    forceNoScroll = false,
    fetching = false,
    onBackPress,
    testIDButtonBack,
    ...header
  } = props;
  return (
    <ScreenFrame>
      <KeyboardAvoidingView
        style={styles.fixed}
        behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
      >
        <NavBar hasBackButton onBackPress={onBackPress} testIDBackButton={testIDButtonBack} />
        <OnboardingStepContentContainer isFixed={forceNoScroll}>
          {(title || iconName || description) && (
            <Box grow={1} justifyContent="flex-end" alignItems="flex-start" gap="16" {...header}>
              {iconName && <Icon set="regular" name={iconName} size="sizing.40" fill={iconColor} />}
              {title && (
                <Text
                  variant="title.sm"
                  accessibilityRole="header"
                  style={titleStyle}
                  testID={testIDTitle}
                >
                  {title}
                </Text>
              )}
              {Boolean(description) && (
                <Text variant="body.regular" testID={testIDDescription}>
                  {description}
                </Text>
              )}
            </Box>
          )}
          <View style={[styles.children, childrenContainerStyle]}>{children}</View>
        </OnboardingStepContentContainer>
        <LoadingOverlay visible={fetching} testID="loader-onboardingStep" />
      </KeyboardAvoidingView>
    </ScreenFrame>
  );
});

const styles = StyleSheet.create({
  fixed: { flex: 1 },
  body: { flexGrow: 1, justifyContent: 'center', marginHorizontal: 24 },
  children: { flexGrow: 2, paddingTop: 24 },
});
