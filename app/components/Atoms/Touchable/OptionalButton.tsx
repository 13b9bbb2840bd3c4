import type { ComponentProps, ElementType, ReactNode } from 'react';
import { Pressable, View } from 'react-native';

type OptionalButtonProps = Omit<ComponentProps<typeof Pressable>, 'style' | 'children'> &
  Pick<ComponentProps<typeof View>, 'style'> & { control?: ElementType; children?: ReactNode };

/**
 * A button where a press does something, else one thing to read: phones call each disabled control
 * "dimmed", also where there is nothing to enable.
 */
export const OptionalButton = ({ control: Control = Pressable, ...props }: OptionalButtonProps) =>
  props.onPress ? (
    <Control accessibilityRole="button" {...props} />
  ) : (
    <View accessible {...props} />
  );
