import { type ReactElement, type ReactNode, useCallback } from 'react';
import type {
  FlatListProps,
  ListRenderItemInfo,
  SectionBase,
  SectionListProps,
  SectionListRenderItemInfo,
} from 'react-native';
import { Box, type BoxProps } from '#/components/Atoms/Box/Box';
import { Divider } from '#/components/Atoms/Divider/Divider';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { FlatList, SectionList } from '#/components/Molecules/ScreenFrame/scrollers';
import { type TranslationKey, translate } from '#/i18n/translator';
import { ListHeader } from '../ListItem/ListHeader';

type CardListProps = BoxProps & { showDivider?: boolean };

const FILL = 'cards.default.active.fill';
const RADIUS = 'cards.default';

/** Rows on one card. */
export const CardList = ({ children, showDivider, ...props }: CardListProps) => (
  <Box background={FILL} borderRadius={RADIUS} mb="16" px="8" {...props}>
    <Stack divider={showDivider}>{children}</Stack>
  </Box>
);

type Piece = { children?: ReactNode };

export const CardSectionListTop = ({ children }: Piece) => (
  <Box background={FILL} px="8" pt="8" borderTopLeftRadius={RADIUS} borderTopRightRadius={RADIUS}>
    {children}
  </Box>
);

export const CardSectionListMiddle = ({ children }: Piece) => (
  <Box background={FILL} px="8">
    {children}
  </Box>
);

export const CardSectionListBottom = ({ children }: Piece) => (
  <Box
    background={FILL}
    px="8"
    pb="8"
    mb="16"
    // Its corners stay round when the last row has nothing to show.
    minHeight={16}
    borderBottomLeftRadius={RADIUS}
    borderBottomRightRadius={RADIUS}
  >
    {children}
  </Box>
);

/** The piece of the card that a row stands on. */
function getPiece(index: number, count: number) {
  if (count === 1) return CardList;
  if (index === 0) return CardSectionListTop;
  return index === count - 1 ? CardSectionListBottom : CardSectionListMiddle;
}

const DividerOnCard = () => (
  <CardSectionListMiddle>
    <Divider />
  </CardSectionListMiddle>
);

type CardSectionListProps<Item, Section> = Omit<SectionListProps<Item, Section>, 'renderItem'> & {
  renderItem: (info: SectionListRenderItemInfo<Item, Section>) => ReactElement | null;
  showDivider?: boolean;
};

/** The usual header, for sections that have one. */
export const renderSectionTitle = ({ section }: { section: { title?: TranslationKey } }) =>
  section.title ? <ListHeader title={translate(section.title)} /> : null;

/** A long list whose sections each read as one card. */
export function CardSectionList<Item, Section>({
  renderItem,
  showDivider = false,
  ...props
}: CardSectionListProps<Item, Section>) {
  const renderRow = useCallback(
    (info: SectionListRenderItemInfo<Item, Section>) => {
      const Card = getPiece(info.index, (info.section as SectionBase<Item>).data.length);
      return <Card>{renderItem(info)}</Card>;
    },
    [renderItem],
  );
  return (
    <SectionList<Item, Section>
      ItemSeparatorComponent={showDivider ? DividerOnCard : undefined}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      {...props}
      renderItem={renderRow}
    />
  );
}

type CardFlatListProps<Item> = Omit<FlatListProps<Item>, 'renderItem' | 'data'> & {
  data: readonly Item[];
  renderItem: (info: ListRenderItemInfo<Item>) => ReactElement | null;
  showDivider?: boolean;
};

/** A long list on one card. */
export function CardFlatList<Item>({
  data,
  renderItem,
  showDivider = false,
  ...props
}: CardFlatListProps<Item>) {
  const count = data.length;
  const renderRow = useCallback(
    (info: ListRenderItemInfo<Item>) => {
      const Card = getPiece(info.index, count);
      return <Card>{renderItem(info)}</Card>;
    },
    [renderItem, count],
  );
  return (
    <FlatList<Item>
      data={data}
      ItemSeparatorComponent={showDivider ? DividerOnCard : undefined}
      showsVerticalScrollIndicator={false}
      {...props}
      renderItem={renderRow}
    />
  );
}
