import { Text } from '#/components/Atoms/Text/Text';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { UNKNOWN } from '#/i18n/currency';

/** A row that names one fact, also that it isn't known. */
export const ValueRow = ({ title, value }: { title: string; value?: string | null }) => (
  <ListItem
    title={title}
    trailingComponent={
      <Text variant="body.regular" textAlign="right">
        {value || UNKNOWN}
      </Text>
    }
  />
);
