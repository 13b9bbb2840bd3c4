// What scrolls down a screen: its end comes to rest above the phone's own bar.
import type { ComponentProps, Ref } from 'react';
import {
  type FlatListProps,
  FlatList as NativeFlatList,
  ScrollView as NativeScrollView,
  SectionList as NativeSectionList,
  type SectionListProps,
} from 'react-native';
import { useScrolledFoot } from '#/utils/hooks/foot';

export const ScrollView = (props: ComponentProps<typeof NativeScrollView>) => (
  <NativeScrollView
    {...props}
    contentContainerStyle={useScrolledFoot(props.contentContainerStyle)}
  />
);

/** A list is dragged to be read: the keyboard of its search makes room. */
const DRAGGED = { keyboardDismissMode: 'on-drag' } as const;

type WithRef<Props, List> = Props & { ref?: Ref<List> };

export type FlatList<Item> = NativeFlatList<Item>;
export const FlatList = <Item,>(props: WithRef<FlatListProps<Item>, NativeFlatList<Item>>) => (
  <NativeFlatList
    {...DRAGGED}
    {...props}
    contentContainerStyle={useScrolledFoot(props.contentContainerStyle)}
  />
);

export const SectionList = <Item, Section>(
  props: WithRef<SectionListProps<Item, Section>, NativeSectionList<Item, Section>>,
) => (
  <NativeSectionList<Item, Section>
    {...DRAGGED}
    {...props}
    contentContainerStyle={useScrolledFoot(props.contentContainerStyle)}
  />
);
