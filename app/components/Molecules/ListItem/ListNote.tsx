import type { ReactNode } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';

type ListNoteProps = { children?: ReactNode; withBackground?: boolean };

/** A line that explains the rows around it. */
export const ListNote = ({ children, withBackground = false }: ListNoteProps) => (
  <Box
    justifyContent="center"
    minHeight="sizing.list.minHeight"
    px="list.rowNote.horizontalPadding"
    py="list.rowNote.verticalPadding"
    borderColor="border.list.color"
    background={withBackground && 'text.list.rowNote.background.fill'}
    borderTopWidth={!withBackground && 'sm'}
    borderBottomWidth={!withBackground && 'sm'}
  >
    <Text color="text.list.rowNote.fill" {...fontTokens('text.list.rowNote.label.regular')}>
      {children}
    </Text>
  </Box>
);
