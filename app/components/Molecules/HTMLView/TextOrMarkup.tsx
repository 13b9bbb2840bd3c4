import { Text, type TextProps } from '#/components/Atoms/Text/Text';
import { HTMLView } from './HTMLView';
import { containsHTML } from './parseMarkup';

type TextOrMarkupProps = Omit<TextProps, 'children'> & {
  children?: string | null;
  /** The look of paragraphs and spans, when the text holds any. */
  markupLook?: TextProps;
  onLinkPress?: (target: string) => void;
};

/** Words that may hold markup: drawn as such only when they do. */
export function TextOrMarkup({ children, markupLook, onLinkPress, ...props }: TextOrMarkupProps) {
  if (!children || !containsHTML(children)) return <Text {...props}>{children}</Text>;
  const textPropOverrides = markupLook && { p: markupLook, span: markupLook };
  return (
    <HTMLView value={children} textPropOverrides={textPropOverrides} onLinkPress={onLinkPress} />
  );
}
