import { Text, type TextProps } from './Text';

/** A semibold subheading with a family of its own, for places without a text around it. */
export const SubHeading = (props: TextProps) => (
  <Text variant="subHeading.semibold" fontFamily="text.subHeading.semibold.fontFamily" {...props} />
);
