import { useMemo } from 'react';
import { Text, type TextProps } from '#/components/Atoms/Text/Text';
import { variants } from '#/components/Atoms/Text/variants';

type HighlightingTextProps = TextProps & { text: string; highlight?: string };

/** Cuts the text at every occurrence of the term, in whatever case the text has it. */
function splitAtHighlight(text: string, highlight = '') {
  const lowered = text.toLowerCase();
  const term = highlight.toLowerCase();
  const pieces: { at: number; text: string; isHighlighted: boolean }[] = [];
  let from = 0;
  for (let at = term ? lowered.indexOf(term) : -1; at >= 0; at = lowered.indexOf(term, from)) {
    pieces.push({ at: from, text: text.slice(from, at), isHighlighted: false });
    from = at + term.length;
    pieces.push({ at, text: text.slice(at, from), isHighlighted: true });
  }
  pieces.push({ at: from, text: text.slice(from), isHighlighted: false });
  return pieces.filter((piece) => piece.text);
}

/** A text in which what the user searches for stands out. */
export function HighlightingText({
  text,
  highlight,
  variant = 'body.regular',
  ...props
}: HighlightingTextProps) {
  const pieces = useMemo(() => splitAtHighlight(text, highlight), [text, highlight]);
  return (
    <Text variant={variant} {...props}>
      {highlight
        ? pieces.map((piece) => (
            <Text
              key={piece.at}
              color={piece.isHighlighted ? 'alt.dark.purple' : variants[variant].color}
            >
              {piece.text}
            </Text>
          ))
        : text}
    </Text>
  );
}
