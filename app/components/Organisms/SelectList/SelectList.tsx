import { type ComponentProps, type EffectCallback, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { ModalOverlay } from '#/components/legacy/ModalOverlay/ModalOverlay';
import { Dialog } from '#/components/Molecules/Dialog/Dialog';
import { Input } from '#/components/Molecules/Input/Input';
import { InputClearIcon, InputIcon } from '#/components/Molecules/Input/InputIcon';
import { NavBar, type NavBarProps } from '#/components/Molecules/NavBar/NavBar';
import { Coverable } from '#/components/Molecules/ScreenFrame/Coverable';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { translate } from '#/i18n/translator';
import { useMount } from '#/utils/hooks/useMount';
import { SelectListContext, useSelectListContext } from './context';
import { FilteredFlatList, FilteredSectionList } from './lists';

export const TEST_IDS = { LOADING_OVERLAY: 'select-list-loading-overlay' } as const;

/**
 * The page on which an entry is picked from a long list. A screen puts it together from these
 * pieces; those within a `ContentContainer` share what the user searches for.
 */
export const SelectList = ({ children }: { children?: ReactNode }) => <>{children}</>;

type ContainerProps = { onMount?: EffectCallback; children?: ReactNode };

SelectList.Container = function Container({ onMount, children }: ContainerProps) {
  useMount(() => onMount?.());
  return <ScreenFrame>{children}</ScreenFrame>;
};

SelectList.NavBar = (props: NavBarProps) => <NavBar hasBackButton {...props} />;

type ContentProps = { containerStyle?: StyleProp<ViewStyle>; children?: ReactNode };

SelectList.ContentContainer = function ContentContainer({
  containerStyle,
  children,
}: ContentProps) {
  const [searchTerm, setSearchTerm] = useState('');
  return (
    <SelectListContext value={{ searchTerm, setSearchTerm }}>
      <View style={[styles.content, containerStyle]}>{children}</View>
    </SelectListContext>
  );
};

SelectList.HeaderContainer = ({ children }: { children?: ReactNode }) => (
  <Box justifyContent="center" px="16">
    {children}
  </Box>
);

type SearchInputProps = {
  onChangeText?: (text: string) => void;
  placeholder?: string;
  testID?: string;
};

SelectList.SearchInput = function SearchInput({
  onChangeText,
  placeholder,
  testID,
}: SearchInputProps) {
  const { searchTerm, setSearchTerm } = useSelectListContext();
  const change = (text: string) => {
    onChangeText?.(text);
    setSearchTerm(text);
  };
  return (
    <Coverable px="16" pb="16">
      <Input
        hideLabel
        label={placeholder ?? translate('Search')}
        placeholder={placeholder}
        value={searchTerm}
        onChangeText={change}
        leadingComponent={<InputIcon set="light" name="MagnifyingGlass" size="xs" />}
        trailingComponent={searchTerm !== '' && <InputClearIcon onClearPress={() => change('')} />}
        testID={testID}
      />
    </Coverable>
  );
};

SelectList.FlatList = FilteredFlatList;
SelectList.SectionList = FilteredSectionList;

type FooterProps = Omit<ComponentProps<typeof StickyBottomNav>, 'children'> & {
  title: string;
  onPressFooter?: () => void;
  testID?: string;
};

SelectList.Footer = ({ title, onPressFooter, testID, ...props }: FooterProps) => (
  <StickyBottomNav {...props}>
    <SubHeading
      color="text.button.textButton.primary.active.fill"
      textDecoration="text.link.semibold.textDecoration"
      textAlign="center"
      numberOfLines={2}
      accessibilityRole="button"
      onPress={onPressFooter}
      testID={testID}
    >
      {title}
    </SubHeading>
  </StickyBottomNav>
);

SelectList.LoadingOverlay = ({ fetching }: { fetching?: boolean }) => (
  <LoadingOverlay visible={fetching} testID={TEST_IDS.LOADING_OVERLAY} />
);

type HelpModalProps = {
  isVisible: boolean;
  title: string;
  text: string;
  buttonText: string;
  onPrimaryButtonPress?: () => void;
  secondaryButtonTitle?: string;
  onSecondaryButtonPress?: () => void;
  closeModal: () => void;
};

SelectList.HelpModal = ({ isVisible, closeModal, ...props }: HelpModalProps) => (
  <Dialog title={props.title} visible={isVisible} onRequestClose={closeModal}>
    <ModalOverlay
      title={props.title}
      text={props.text}
      buttonText={props.buttonText}
      onButtonPress={props.onPrimaryButtonPress ?? closeModal}
      secondaryButtonText={props.secondaryButtonTitle}
      onSecondaryButtonPress={props.onSecondaryButtonPress}
    />
  </Dialog>
);

const styles = StyleSheet.create({ content: { flex: 1 } });
