/*
 * Draws the row that the carbon card and the charge table share. The left side takes the width
 * that remains and the right side doesn't shrink, so a long title wraps before the figure gives
 * way. It handles no presses: a caller that needs them wraps it.
 */
import type { ReactNode } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { ListItemTitle, ListItemTitleLight } from '#/components/Molecules/ListItem/ListItem';

/**
 * The note is styled as a link but is plain text; the mark stands directly before the value.
 */
type SummaryRowProps = { title: string; value: string; note?: string; mark?: ReactNode };

/** What a figure is on the left, the figure on the right. */
export const SummaryRow = ({ title, value, note, mark }: SummaryRowProps) => (
  <Box direction="row" alignItems="center" gap="16" px="8" py="12">
    <Box flex={1}>
      <ListItemTitleLight>{title}</ListItemTitleLight>
      {note && <Text variant="footnote.link">{note}</Text>}
    </Box>
    <Box direction="row" alignItems="center" gap="8" shrink={0}>
      {mark}
      <ListItemTitle textAlign="right">{value}</ListItemTitle>
    </Box>
  </Box>
);
