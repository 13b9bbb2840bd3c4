import { Text } from '#/components/Atoms/Text/Text';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';

/** A row that names one fact. */
export const ValueRow = ({ title, value }: { title: string; value?: string }) => (
  <ListItem
    title={title}
    trailingComponent={
      <Text variant="body.regular" textAlign="right">
        {value}
      </Text>
    }
  />
);
