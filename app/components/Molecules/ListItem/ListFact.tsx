import { Box } from '#/components/Atoms/Box/Box';
import { UNKNOWN } from '#/i18n/currency';
import { ListItemTitle, ListItemTitleLight } from './ListItem';

type ListFactProps = { title: string; value?: string | null };

/**
 * A row that names one fact, also that it isn't known. Beside large letters, a long number takes the
 * next line as a whole.
 */
export const ListFact = ({ title, value }: ListFactProps) => (
  <Box
    direction="row"
    wrap="wrap"
    alignContent="center"
    alignItems="center"
    minHeight="sizing.list.fixedHeight"
    gap="list.horizontalGap"
    px="list.paddingLeft"
    py="list.verticalPadding"
  >
    <ListItemTitle shrink={1}>{title}</ListItemTitle>
    <Box grow={1} shrink={1} alignItems="flex-end">
      <ListItemTitleLight textAlign="right">{value || UNKNOWN}</ListItemTitleLight>
    </Box>
  </Box>
);
