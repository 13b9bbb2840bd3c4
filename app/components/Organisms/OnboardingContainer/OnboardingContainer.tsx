import { type ComponentType, memo, type ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import type { IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { Illustration, type IllustrationProps } from '#/components/Atoms/Illustration/Illustration';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { ErrorMessage } from '#/components/Molecules/ErrorMessage/ErrorMessage';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { LottieView } from '#/platform/LottieView';
import type { LottieViewProps } from '#/platform/LottieView.types';
import { pctHeight } from '#/theme/metrics';

type OnboardingContainerProps = {
  title?: string;
  headline?: string;
  subtitle?: string;
  description?: string;
  /** One picture above the words: an animation, an image or an illustration. */
  animation?: Omit<LottieViewProps, 'style'>;
  imageSource?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
  onImageLoad?: () => void;
  illustrationProps?: IllustrationProps;
  children?: ReactNode;
  FooterComponent?: ComponentType;
  footerShadow?: boolean;
  loading?: boolean;
  errorMessage?: string;
  onErrorPress?: () => void;
  onBackPress?: () => void;
  navbarTitle?: string;
  onNavRightIconPress?: () => void;
  rightIcon?: IconDescriptor;
  navbarRightButtonTitle?: string;
  onNavbarRightButtonPress?: () => void;
  onScroll?: ScrollViewProps['onScroll'];
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyles?: StyleProp<TextStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  scrollViewStyle?: StyleProp<ViewStyle>;
  headerContentStyle?: StyleProp<ViewStyle>;
  childrenContainerStyle?: StyleProp<ViewStyle>;
  testIDTitle?: string;
  testIDHeadline?: string;
  testIDDescription?: string;
  testIDButtonBack?: string;
  testIDRightIcon?: string;
};

const Picture = ({ animation, illustrationProps, ...props }: OnboardingContainerProps) => (
  <>
    {animation && <LottieView loop {...animation} style={styles.animation} />}
    {props.imageSource && (
      <Image
        source={props.imageSource}
        style={props.imageStyle ?? styles.image}
        resizeMode="contain"
        onLoad={props.onImageLoad}
      />
    )}
    {illustrationProps && <Illustration {...illustrationProps} />}
  </>
);

const Words = (props: OnboardingContainerProps) => (
  <Box mt="16" gap="8">
    {props.headline && (
      <SubHeading color="secondary.11" textAlign="center" testID={props.testIDHeadline}>
        {props.headline}
      </SubHeading>
    )}
    <View>
      <Text
        variant="title.sm"
        textAlign="center"
        accessibilityRole="header"
        style={props.titleStyle}
        testID={props.testIDTitle}
      >
        {props.title}
      </Text>
      {props.subtitle && (
        <Text variant="footnote.body" textAlign="center">
          {props.subtitle}
        </Text>
      )}
    </View>
    {props.description && (
      <Text
        variant="body.regular"
        textAlign="center"
        style={props.descriptionStyles}
        testID={props.testIDDescription}
      >
        {props.description}
      </Text>
    )}
  </Box>
);

/** The page of a result or a confirmation: a picture, what it says, and what to do next. */
export const OnboardingContainer = memo((props: OnboardingContainerProps) => {
  const { FooterComponent, loading = false, footerShadow = false } = props;
  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        onBackPress={props.onBackPress}
        testIDBackButton={props.testIDButtonBack}
        title={props.navbarTitle}
        onRightIconPress={props.onNavRightIconPress}
        rightIcon={props.rightIcon}
        testIDRightIcon={props.testIDRightIcon}
        topRightButtonTitle={props.navbarRightButtonTitle}
        onTopRightButtonPress={props.onNavbarRightButtonPress}
      />
      <ErrorMessage message={props.errorMessage} onClose={props.onErrorPress} mx="16" mb="8" />
      <ScrollView
        showsVerticalScrollIndicator={false}
        // Where there is nothing to press, the keyboard still scrolls.
        tabIndex={0}
        scrollEventThrottle={100}
        onScroll={props.onScroll}
        style={[styles.scroller, props.scrollViewStyle]}
        contentContainerStyle={[styles.content, props.contentContainerStyle]}
        testID="onboardingContainer-scrollView"
      >
        <Box alignItems="center" pt="4" pb="16" style={props.headerContentStyle}>
          <Picture {...props} />
          <Words {...props} />
        </Box>
        <View style={props.childrenContainerStyle}>{props.children}</View>
      </ScrollView>
      {FooterComponent && (
        <StickyBottomNav withShadow={footerShadow}>
          <FooterComponent />
        </StickyBottomNav>
      )}
      <LoadingOverlay visible={loading} testID="onboardingContainer-loader" />
    </ScreenFrame>
  );
});

const styles = StyleSheet.create({
  scroller: { paddingHorizontal: 16 },
  content: { flexGrow: 1 },
  // What it stands for comes below: on a small phone it leaves room for that.
  animation: { width: '100%', height: Math.min(pctHeight(24), 210) },
  image: { width: '60%', height: 180, marginTop: 10, marginBottom: 20 },
});
