import type { ReactNode } from 'react';
import type { BoxStyleProps } from '#/components/Atoms/Box/Box';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text, type TextProps } from '#/components/Atoms/Text/Text';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';

type ExamplesProps = { gap?: BoxStyleProps['gap']; children: ReactNode };

/** Examples below each other, to scroll through. */
export const Examples = ({ gap = '16', children }: ExamplesProps) => (
  <ScrollView showsVerticalScrollIndicator={false}>
    <Stack gap={gap}>{children}</Stack>
  </ScrollView>
);

export const ExampleLabel = (props: TextProps) => <Text variant="body.semibold" {...props} />;
