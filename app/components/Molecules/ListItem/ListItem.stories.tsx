/*
 * Shows ListItem in the catalogue with the kinds of content it has to make room for: chevrons,
 * chips, buttons, icons and long texts. The rows stand first in a plain Stack with dividers, then
 * a few more stand in a CardList. The constants at the top are shared between rows, so that
 * neighbours differ in one thing at a time.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { doNothing } from '#/catalogue/samples';
import { Box } from '#/components/Atoms/Box/Box';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { CardList } from '../CardList/CardList';
import { LargeChip } from '../Chip/Chip';
import { ContainedIcon } from '../ContainedIcon/ContainedIcon';
import { ListItem, ListItemChevron, ListItemSubtitle, ListItemTitle } from './ListItem';
import { ListItemButton } from './ListItemButton';

export default { title: 'Molecules/List' } satisfies Meta;

/**
 * The same words in the first three rows, which vary only in what stands at the end.
 */
const CHARGER = { title: 'Charger Settings', subtitle: 'change them' };
/**
 * Handler and chevron go together, so a row that shows the chevron here can also be pressed.
 */
const PRESSABLE = { onPress: doNothing, trailingComponent: <ListItemChevron /> };
/**
 * Used both as a trailing text and as a subtitle, to compare how each one wraps.
 */
const TARIFF = 'A tariff whose name goes on and on until it no longer fits one line';
/**
 * Stands as a title of many short words: its longest has 6 letters, so the row reserves little
 * width and the title breaks over several lines.
 */
const CAR = 'The car that takes all of us to the sea each summer';
/**
 * The subtitle of one row and the title of the next, which swaps the long and the short text.
 */
const MODEL = 'Estate 64 kWh';

/**
 * Used by an ordinary row and by an inactive one, where the icon fades with the row.
 */
const leaf = <ContainedIcon set="solid" name="Leaf" variant="blue" />;
/**
 * At the trailing end this may take up to the full width of the row, so it moves below the title
 * when the two don't fit side by side.
 */
const longTariff = <ListItemTitle textAlign="right">{TARIFF}</ListItemTitle>;

/**
 * "Verbindungszustand" tries the upper limit for a title's room: 18 letters at 9 each would be
 * 162, which is cut to 96 at normal letter size. The inactive row gets a handler too, to show that
 * it is dimmed and doesn't react.
 */
const rows = (
  <Stack divider gap="2">
    <ListItem {...CHARGER} />
    <ListItem {...CHARGER} {...PRESSABLE} />
    <ListItem
      {...CHARGER}
      trailingComponent={
        <Box>
          <ListItemTitle>Title</ListItemTitle>
          <ListItemSubtitle>Subtitle</ListItemSubtitle>
        </Box>
      }
    />
    <ListItem
      title="Charger status"
      trailingComponent={<LargeChip variant="default">online</LargeChip>}
    />
    <ListItem
      title="Verbindungszustand"
      trailingComponent={<LargeChip variant="caution">Nicht erreichbar</LargeChip>}
    />
    <ListItem
      title="Firmware status"
      trailingComponent={<ListItemButton action="primary" label="Update" onPress={doNothing} />}
    />
    <ListItem title="Firmware status" leadingComponent={leaf} />
    <ListItem title="Tariff" trailingComponent={longTariff} />
    <ListItem title="Firmware status" inactive leadingComponent={leaf} {...PRESSABLE} />
    <ListItem
      title="Vehicle"
      boldSubtitle="Oline, Unplugged"
      subtitle="Today, 12:25"
      onPress={doNothing}
      trailingComponent={
        <ListItemChevron
          additionalIcon={{
            set: 'solid',
            name: 'CircleExclamation',
            fill: 'icon.list.status.negative.fill',
          }}
        />
      }
    />
    <ListItem
      title="Charge Offline"
      subtitle="Please reconnect your charger"
      leadingComponent={<ContainedIcon set="solid" name="CircleExclamation" variant="red" />}
      trailingComponent={
        <Box alignItems="flex-end">
          <ListItemSubtitle>01:13</ListItemSubtitle>
          <ListItemChevron />
        </Box>
      }
    />
  </Stack>
);

export const ListItemExample: StoryObj = {
  name: 'ListItem',
  // The ScrollView is needed because the rows together are higher than a phone's screen.
  render: () => (
    <ScrollView>
      <Box px="16">
        {rows}
        <Box height={24} />
        <CardList>
          <ListItem title="Tariff" trailingComponent={longTariff} />
          <ListItem title="Tariff" subtitle={TARIFF} />
          <ListItem title={CAR} subtitle={MODEL} trailingComponent={<ListItemChevron />} />
          <ListItem
            title={MODEL}
            subtitle="Your Orvane car"
            trailingComponent={<ListItemChevron />}
          />
        </CardList>
      </Box>
    </ScrollView>
  ),
};
