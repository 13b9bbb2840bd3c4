import type { ReactNode } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';

type LargeTitleNavBarProps = {
  title?: string;
  subtitle?: string;
  subtitleComponent?: ReactNode;
  trailingComponent?: ReactNode;
};

/** The large title at the top of a tab. */
export const LargeTitleNavBar = ({
  title,
  subtitle,
  subtitleComponent,
  trailingComponent,
}: LargeTitleNavBarProps) => (
  <Box pt="8" pb="headers.bottomPadding" px="16">
    {(subtitle || subtitleComponent) && (
      <Box px="12">
        {subtitleComponent ?? <SubHeading numberOfLines={1}>{subtitle}</SubHeading>}
      </Box>
    )}
    <Box direction="row" px="12">
      <Box flex={1}>
        <Text
          accessibilityRole="header"
          color="text.headers.largeHeader.title.fill"
          {...fontTokens('text.topNavBar.LargeTitle.Semibold')}
        >
          {title}
        </Text>
      </Box>
      {trailingComponent && <Box>{trailingComponent}</Box>}
    </Box>
  </Box>
);
