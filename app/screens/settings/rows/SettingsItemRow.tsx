import type { IconName } from '#/components/Atoms/Icon/Icons';
import { ContainedIcon } from '#/components/Molecules/ContainedIcon/ContainedIcon';
import { ListItem, ListItemChevron } from '#/components/Molecules/ListItem/ListItem';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import type { AppStackRouteName } from '#/navigation/routeNames';
import type { ParamsOf } from '#/navigation/routeParams';

export type RowButton = { label: string; action?: 'primary' | 'caution'; loading?: boolean };

type SettingsItemRowProps = {
  iconName: IconName<'regular'>;
  title: string;
  /** Takes the place of the arrow; a press of the row is its press. */
  button?: RowButton;
  onPress?: () => void;
  testID?: string;
};

/** The look of all rows of the settings. */
export const SettingsItemRow = ({ iconName, button, ...row }: SettingsItemRowProps) => (
  <ListItem
    leadingComponent={<ContainedIcon set="regular" name={iconName} variant="white" />}
    trailingComponent={button ? <ListItemButton {...button} /> : <ListItemChevron />}
    {...row}
  />
);

type GenericRowProps<Name extends AppStackRouteName> = {
  iconName: IconName<'regular'>;
  title: TranslationKey;
  navRoute: Name;
  navParams?: ParamsOf<Name>;
  testID: string;
};

/** A row that only leads to a screen. */
export function GenericSettingsItemRow<Name extends AppStackRouteName>({
  navRoute,
  navParams,
  title,
  ...row
}: GenericRowProps<Name>) {
  const navigation = useAppStackNavigation();
  const open = navigation.navigate as (name: Name, params?: ParamsOf<Name>) => void;
  return (
    <SettingsItemRow {...row} title={translate(title)} onPress={() => open(navRoute, navParams)} />
  );
}
