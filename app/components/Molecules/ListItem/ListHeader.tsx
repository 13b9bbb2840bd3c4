import type { ReactNode } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';

type ListHeaderProps = { title?: string; trailingComponent?: ReactNode };

/** The line above a group of rows. */
export const ListHeader = ({ title, trailingComponent }: ListHeaderProps) => (
  <Stack
    axis="horizontal"
    wrap="wrap"
    alignContent="center"
    alignItems="center"
    minHeight="sizing.list.fixedHeight"
    gap="16"
    pl="list.paddingLeft"
    pr="list.paddingRight"
    py="list.verticalPadding"
  >
    {/* One that grew, too, would never let the row wrap on a phone. */}
    <Box shrink={1}>
      <Text
        accessibilityRole="header"
        color="text.list.singleRow.title.fill"
        {...fontTokens('text.list.rowHeader.title.default')}
      >
        {title}
      </Text>
    </Box>
    {trailingComponent && <Box ml="auto">{trailingComponent}</Box>}
  </Stack>
);
