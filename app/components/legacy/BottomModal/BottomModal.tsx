import { memo, type ReactNode, useEffect, useRef } from 'react';
import { Animated, Easing, Platform, Pressable, StyleSheet } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { Dialog } from '#/components/Molecules/Dialog/Dialog';
import { DialogScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { translate } from '#/i18n/translator';
import type { ColourToken, TextStyleName } from '#/theme/tokens';

type HeaderProps = { withCloseIcon?: boolean; closeModal: () => void; title?: string };

type BottomModalProps = HeaderProps & {
  visible: boolean;
  /** Only an explicit false keeps the sheet open when the area above it is pressed. */
  outsideTapCanDismiss?: boolean;
  /** Called once the sheet has gone; never on Android. iOS shows no other sheet before that. */
  onDismiss?: () => void;
  testID?: string;
  children?: ReactNode;
};

export function BottomModalHeader({ withCloseIcon, closeModal, title }: HeaderProps) {
  if (!withCloseIcon && !title) return null;
  return (
    <Box direction="row" alignItems="center" justifyContent="center" gap="8">
      <Box width={24}>
        {withCloseIcon && (
          <IconButton onPress={closeModal} label={translate('Close')}>
            <Icon
              set="solid"
              name="Xmark"
              size="md"
              fill="icon.headers.dashboardHeader.fill"
              testID="bottom-modal-close"
            />
          </IconButton>
        )}
      </Box>
      <Box flex={1}>
        {title && (
          <Text
            textAlign="center"
            accessibilityRole="header"
            color="text.modal.header.fill"
            {...fontTokens('text.modal.bottomSheet.title')}
          >
            {title}
          </Text>
        )}
      </Box>
      <Box width={24} />
    </Box>
  );
}

function Sheet({ children, ...header }: HeaderProps & { children?: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const hasHeader = header.withCloseIcon || Boolean(header.title);
  return (
    <>
      <Box
        background="modal.background.fill"
        borderTopLeftRadius="modal.bottomSheet.default"
        borderTopRightRadius="modal.bottomSheet.default"
        shrink={1}
        pt="modal.bottomSheet.verticalPadding"
        pb={Platform.OS !== 'ios' && bottom === 0 && 'modal.bottomSheet.verticalPadding'}
        gap="modal.bottomSheet.verticalGap"
      >
        {hasHeader && (
          <Box px="modal.bottomSheet.horizontalPadding">
            <BottomModalHeader {...header} />
          </Box>
        )}
        <DialogScrollView>
          <Box px="modal.bottomSheet.horizontalPadding" gap="modal.bottomSheet.verticalGap">
            {children}
          </Box>
        </DialogScrollView>
      </Box>
      <Box height={bottom} background="modal.background.fill" />
    </>
  );
}

const SLIDE = {
  toValue: 0,
  duration: 250,
  easing: Easing.out(Easing.cubic),
  useNativeDriver: Platform.OS !== 'web',
};

/** Slides its content up when it appears. */
function Rising({ children }: { children: ReactNode }) {
  const offset = useRef(new Animated.Value(400)).current;
  useEffect(() => {
    Animated.timing(offset, SLIDE).start();
  }, [offset]);
  return (
    <Animated.View style={[styles.sheet, { transform: [{ translateY: offset }] }]}>
      {children}
    </Animated.View>
  );
}

/** A sheet that slides up from the bottom over a dimmed screen. */
export const BottomModal = memo(
  ({
    visible,
    outsideTapCanDismiss = true,
    onDismiss,
    testID,
    children,
    ...header
  }: BottomModalProps) => (
    <Dialog
      title={header.title}
      visible={visible}
      onRequestClose={header.closeModal}
      onDismiss={onDismiss}
      testID={testID}
    >
      <SafeAreaProvider style={styles.backdrop}>
        <Rising>
          <Sheet {...header}>{children}</Sheet>
        </Rising>
        <Pressable
          style={styles.above}
          onPress={outsideTapCanDismiss ? header.closeModal : undefined}
          accessible={false}
          importantForAccessibility="no"
          tabIndex={-1}
        />
      </SafeAreaProvider>
    </Dialog>
  ),
);

type Content = { children?: ReactNode };

export const BottomModalContent = ({ children }: Content) => (
  <Stack gap="modal.bottomSheet.content.verticalGap">{children}</Stack>
);
export const BottomModalButtonGroup = BottomModalContent;

const words = (color: ColourToken, font: TextStyleName, accessibilityRole?: 'header') => {
  const look = { color, textAlign: 'center', accessibilityRole, ...fontTokens(font) } as const;
  return ({ children }: Content) => <Text {...look}>{children}</Text>;
};

export const BottomModalHeading = words('text.modal.header.fill', 'text.modal.header', 'header');
export const BottomModalSubHeading = words('text.modal.subheading.fill', 'text.modal.subheader');
export const BottomModalText = words('text.modal.body.fill', 'text.modal.body');

const styles = StyleSheet.create({
  // From the bottom up: browsers give the first focus to what comes first.
  backdrop: { flexDirection: 'column-reverse', backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  above: { flex: 1, minHeight: 40 },
  // Large letters need more than the phone is high.
  sheet: { flexShrink: 1 },
});
