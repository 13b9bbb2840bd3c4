/*
 * Lays out list rows in many states, to be compared on one screen. Rows without state come from
 * plain tables whose entries are spread into the item's props. Rows that change keep their state
 * outside the item, which only draws what it is given: the switch in NewListItemSwitch, the radios
 * and the tick box in Held, whose render function receives the current value and its setter.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useEffect, useRef, useState } from 'react';
import { Held } from '#/catalogue/Held';
import { doNothing } from '#/catalogue/samples';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { showAlert } from '#/platform/alert';
import { NewListItem, type NewListItemProps } from './NewListItem';

export default { title: 'Legacy/NewListItem' } satisfies Meta;

/**
 * One row shows it as it is; another glues more text on without a blank, which makes a long last
 * word for the value's single line.
 */
const CAR = 'Alder Estate Long Range 64';
/**
 * Used with an icon, without one, and with wrapTitle. The first two are held to one line, and the
 * one with the icon has less width for it; the third may run over several lines.
 */
const LONG_TITLE = 'This one has an incredibly long title so it will definitely overflow';

/**
 * Each row gets onPress={doNothing} before its entry is spread, so onPress: undefined in an entry
 * overwrites it and makes a row that can't be pressed. The key has to be written out: if it were
 * left out, the default handler would stay. Some titles repeat, which is why the story uses the
 * index as key.
 */
const PRESSABLE: NewListItemProps[] = [
  { iconName: 'CircleQuestion', title: 'About smart settings' },
  { iconName: 'CommentQuestion', title: 'What is smart charging?' },
  { iconName: 'ChartSimple', title: 'The algorithm, explained' },
  { title: 'This one with no icons' },
  { title: 'This one with no icons', subtitle: 'and with subtitle' },
  { title: 'What is a variable rate tariff?' },
  { title: 'Charging timezone', value: 'US/Los Angeles' },
  { title: 'Precondition battery', value: '90%' },
  { title: 'Name', value: CAR },
  { title: 'Name', value: `${CAR}LongRange64LongRange64` },
  { title: 'Charging timezone', value: 'US/Los Angeles', onPress: undefined },
  { title: 'No icons and not pressable', onPress: undefined },
  { title: 'This one has a top border', borderTop: true },
  { title: 'This one has a bottom border', borderBottom: true },
  { iconName: 'ClockLeaf', title: LONG_TITLE },
  { title: LONG_TITLE },
  { title: LONG_TITLE, wrapTitle: true },
  {
    title: 'long subtitle',
    subtitle: 'This one has an incredibly long subtitle so it will definitely overflow',
    wrapSubtitle: true,
  },
  { title: 'Mon, Wed, Thu, Fri, Sat and Sun', value: '09:00 AM', wrapTitle: true },
];

/**
 * disabled outweighs onPress, so these rows don't react although they have a handler.
 * radioSelected: false is what makes them radios; without it they would have no circle.
 */
const UNAVAILABLE: NewListItemProps[] = [
  { disabled: true, radioSelected: false, title: 'Disabled radio button', onPress: doNothing },
  {
    disabled: true,
    radioSelected: false,
    title: 'Disabled radio button',
    subtitle: 'With subtitle',
    onPress: doNothing,
  },
];

/**
 * No onPress here, so the rows themselves can't be pressed. In the first two, onSwitchValueChange
 * brings in the switch. Titles serve as keys and must stay different from each other.
 */
const FIXED: NewListItemProps[] = [
  {
    disabled: true,
    switchValue: false,
    onSwitchValueChange: doNothing,
    title: 'This one is disabled',
  },
  {
    fakeDisabled: true,
    switchValue: false,
    onSwitchValueChange: doNothing,
    title: 'This one is fake disabled',
  },
  { chipTitle: 'Connected', chipType: 'SUCCESS', title: 'With success chip' },
  { chipTitle: 'Offline', chipType: 'DANGER', title: 'With danger chip' },
  { chipTitle: 'Pending', chipType: 'WARNING', title: 'With warning chip' },
];

/** Takes a second to switch, as a charger does. */
function NewListItemSwitch() {
  // Keeps the old value until the second is over.
  const [isOn, setIsOn] = useState(false);
  // While this is true the item draws its animation instead of the switch, so no second timer can
  // start over the first.
  const [isBusy, setIsBusy] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving the story within that second cancels the change, so no state is set after unmounting.
  useEffect(() => () => clearTimeout(timer.current), []);
  return (
    <NewListItem
      title="With switch but with a very very long title Lorem ipsum dolor sit amet"
      switchValue={isOn}
      switchLoading={isBusy}
      onSwitchValueChange={(next) => {
        setIsBusy(true);
        // Switching on from off passes true: the animation runs for 1000 ms, then the new value
        // and the end of loading arrive in one render.
        timer.current = setTimeout(() => {
          setIsOn(next);
          setIsBusy(false);
        }, 1000);
      }}
    />
  );
}

/**
 * The chosen index starts at 0, so the first row is selected. Pressing the second stores 1, and
 * the comparison with each index moves the selection there.
 */
const RADIOS = [
  { title: 'You can go with this', subtitle: 'Click me' },
  { title: 'Or you can go with that', subtitle: 'No, click me' },
];

export const _NewListItem: StoryObj = {
  name: 'NewListItem',
  render: () => (
    <ScrollView showsVerticalScrollIndicator={false}>
      {PRESSABLE.map((row, index) => (
        <NewListItem key={index} onPress={doNothing} {...row} />
      ))}
      <NewListItemSwitch />
      <NewListItem
        title="This can be long pressed"
        onLongPress={() => showAlert("You've long pressed!", '', [{ text: 'OK' }])}
      />
      <NewListItem badgeVisible title="This one has a badge" onPress={doNothing} />
      <Held start={0}>
        {(chosen, setChosen) =>
          RADIOS.map((row, index) => (
            <NewListItem
              key={row.title}
              {...row}
              radioSelected={index === chosen}
              onPress={() => setChosen(index)}
            />
          ))
        }
      </Held>
      {UNAVAILABLE.map((row, index) => (
        <NewListItem key={index} {...row} />
      ))}
      <Held start={false}>
        {(isTicked, setIsTicked) => (
          <NewListItem
            title="Tick me"
            tickboxSelected={isTicked}
            onPress={() => setIsTicked(!isTicked)}
          />
        )}
      </Held>
      {FIXED.map((row) => (
        <NewListItem key={row.title} {...row} />
      ))}
    </ScrollView>
  ),
};
