import type { IconName } from '#/components/Atoms/Icon/Icons';
import { translate } from '#/i18n/translator';
import { type RowButton, SettingsItemRow } from './SettingsItemRow';

export type Thing = {
  /** Undefined until it is known. */
  isThere?: boolean;
  isLoading: boolean;
  error: unknown;
};

/** What couldn't be loaded counts as there: nobody is to set it up a second time. */
export const isSetUp = ({ isThere, isLoading, error }: Thing) =>
  isThere || (isThere === undefined && !isLoading && Boolean(error));

type SetUpRowProps = {
  iconName: IconName<'regular'>;
  title: string;
  thing: Thing;
  /** Says that something wants to be done about the thing that is there. */
  notice?: RowButton | false;
  setUpLabel?: string;
  onOpen: () => void;
  onSetUp: () => void;
  testID: string;
};

/** The row of a thing that the user may still have to set up. */
export function SetUpRow({
  thing,
  notice,
  setUpLabel = translate('Add'),
  onOpen,
  onSetUp,
  ...row
}: SetUpRowProps) {
  if (isSetUp(thing))
    return <SettingsItemRow {...row} button={notice || undefined} onPress={onOpen} />;
  const loading = thing.isLoading;
  return (
    <SettingsItemRow
      {...row}
      button={{ label: setUpLabel, loading }}
      onPress={loading ? undefined : onSetUp}
    />
  );
}
