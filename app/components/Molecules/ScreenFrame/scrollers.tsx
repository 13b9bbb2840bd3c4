// biome-ignore-all lint/style/noRestrictedImports: here they are made to end above the bar
// What scrolls down a screen: its end comes to rest above the phone's own bar.
import type { ComponentProps, ReactNode, Ref } from 'react';
import {
  type FlatListProps,
  FlatList as NativeFlatList,
  ScrollView as NativeScrollView,
  SectionList as NativeSectionList,
  type ScrollViewProps,
  type SectionListProps,
} from 'react-native';
import { useBelowCover } from '#/components/Atoms/Box/cover';
import { useScrolledFoot } from '#/utils/hooks/foot';
import { useKeyboardHeight } from '#/utils/hooks/useKeyboardHeight';

export const ScrollView = (props: ComponentProps<typeof NativeScrollView>) => (
  <NativeScrollView
    {...props}
    {...useBelowCover(props.style)}
    contentContainerStyle={useScrolledFoot(props.contentContainerStyle)}
  />
);

/** The content of a dialog: in large letters it may need more than the phone is high. */
export const DialogScrollView = ({ children }: { children?: ReactNode }) => (
  <ScrollView
    alwaysBounceVertical={false}
    keyboardShouldPersistTaps="handled"
    style={{ flexGrow: 0, flexShrink: 1 }}
  >
    {children}
  </ScrollView>
);

type Styles = Pick<ScrollViewProps, 'style' | 'contentContainerStyle'>;

/** The keyboard of a list's search goes when the list is dragged, and covers no row until then. */
const useSearched = ({ style, contentContainerStyle }: Styles) => ({
  ...useBelowCover(style),
  keyboardDismissMode: 'on-drag' as const,
  contentContainerStyle: useScrolledFoot(contentContainerStyle, useKeyboardHeight()),
});

type WithRef<Props, List> = Props & { ref?: Ref<List> };

export type FlatList<Item> = NativeFlatList<Item>;
export const FlatList = <Item,>(props: WithRef<FlatListProps<Item>, NativeFlatList<Item>>) => (
  <NativeFlatList {...props} {...useSearched(props)} />
);

export const SectionList = <Item, Section>(
  props: WithRef<SectionListProps<Item, Section>, NativeSectionList<Item, Section>>,
) => <NativeSectionList<Item, Section> {...props} {...useSearched(props)} />;
