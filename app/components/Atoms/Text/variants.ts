import type { ColourToken, TextStyleName } from '#/theme/tokens';
import type { TypographyProps } from './typography';

export type TextVariant =
  | 'body.regular'
  | 'body.regularSmall'
  | 'body.semibold'
  | 'callout.regular'
  | 'caption.body'
  | 'caption.link'
  | 'footnote.body'
  | 'footnote.link'
  | 'footnote.title'
  | 'inputField.prefix'
  | 'link.semibold'
  | 'modal.body'
  | 'modal.header'
  | 'subHeading.regular'
  | 'subHeading.semibold'
  | 'title.lg'
  | 'title.md'
  | 'title.sm'
  | 'title.xs';

/** The four font tokens of a component's text style. */
export const fontTokens = <Name extends TextStyleName>(name: Name) =>
  ({
    fontFamily: `${name}.fontFamily`,
    fontSize: `${name}.fontSize`,
    fontWeight: `${name}.fontWeight`,
    lineHeight: `${name}.lineHeight`,
  }) as const;

const style = (color: ColourToken, name: TextStyleName) => ({ color, ...fontTokens(name) });

export const variants: Record<TextVariant, TypographyProps> = {
  'body.regular': style('text.body.fill', 'text.body.regular'),
  'body.regularSmall': style('text.body.fill', 'text.body.regular-small'),
  'body.semibold': style('text.body.fill', 'text.body.semiBold'),
  'callout.regular': style('text.body.fill', 'text.callout.regular'),
  'caption.body': style('text.body.fill', 'text.caption.body'),
  'caption.link': {
    ...style('text.link.fill', 'text.caption.link'),
    textDecoration: 'text.caption.link.textDecoration',
  },
  'footnote.body': style('text.body.fill', 'text.footnote.body'),
  'footnote.link': {
    ...style('text.link.fill', 'text.footnote.link'),
    textDecoration: 'text.footnote.link.textDecoration',
  },
  'footnote.title': style('text.body.fill', 'text.footnote.title'),
  'inputField.prefix': style('text.inputField.field.prefix.fill', 'text.inputField.prefix'),
  'link.semibold': style('text.link.fill', 'text.link.semibold'),
  'modal.body': style('text.modal.body.fill', 'text.modal.body'),
  'modal.header': style('text.modal.header.fill', 'text.modal.header'),
  'subHeading.regular': style('text.subtitle.fill', 'text.subHeading.regular'),
  // Without a family: it keeps that of the text around it.
  'subHeading.semibold': {
    color: 'text.subtitle.fill',
    fontSize: 'text.subHeading.semibold.fontSize',
    fontWeight: 'text.subHeading.semibold.fontWeight',
    lineHeight: 'text.subHeading.semibold.lineHeight',
  },
  'title.lg': style('text.title.fill', 'text.title.lg'),
  'title.md': style('text.title.fill', 'text.title.md'),
  'title.sm': style('text.title.fill', 'text.title.sm'),
  'title.xs': style('text.title.fill', 'text.title.xs'),
};
