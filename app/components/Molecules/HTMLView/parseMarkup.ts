import { Parser } from 'htmlparser2';

export type MarkupNode =
  | string
  | {
      tag: string;
      href?: string /** Of a numbered list. */;
      start?: string;
      children: MarkupNode[];
    };

type Element = Exclude<MarkupNode, string>;

const BLOCKS = new Set(['html', 'p', 'ul', 'ol', 'li', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6']);

/** These hold blocks; a blank between two of them is no text. */
const HOLDERS = new Set(['html', 'ul', 'ol']);

/** A line break beside a tag only lays out the source; one inside a text is meant. */
const joinLines = (markup: string) =>
  markup.replace(/\s*[\r\n]+\s*(?=<)|(?<=>)\s*[\r\n]+\s*/g, ' ');

/** Reads markup into a tree of tags and texts; of the attributes only a link's target and a list's first number stay. */
export function parseMarkup(markup?: string | null): MarkupNode[] {
  const root: Element = { tag: 'html', children: [] };
  const open = [root];
  const parser = new Parser({
    onopentag(tag, { href, start }) {
      const element: Element = { tag, href, start, children: [] };
      open.at(-1)?.children.push(element);
      open.push(element);
    },
    ontext(text) {
      const parent = open.at(-1) ?? root;
      if (HOLDERS.has(parent.tag) && !text.trim()) return;
      const last = parent.children.at(-1);
      if (typeof last === 'string') parent.children[parent.children.length - 1] = last + text;
      else parent.children.push(text);
    },
    onclosetag() {
      const element = open.pop();
      if (element && BLOCKS.has(element.tag)) trimEdges(element);
    },
  });
  parser.end(joinLines(markup ?? ''));
  return root.children;
}

/** A block neither begins nor ends with the blank of a line break. */
function trimEdges({ children }: Element) {
  if (typeof children[0] === 'string') children[0] = children[0].replace(/^ /, '');
  const last = children.at(-1);
  if (typeof last === 'string') children[children.length - 1] = last.replace(/ $/, '');
}

/** Whether a text holds an opening tag, and so wants to be drawn as markup. */
export const containsHTML = (text: string) => /<[a-z]+[^>]*(?<!\/)>/i.test(text);

/** Makes a value safe to stand inside a text with markup. */
export const escapeMarkup = (value: string) =>
  value.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

/** What a text with markup says, for those who hear it. */
export const getPlainText = (markup: string) => joinTexts(parseMarkup(markup)).trim();

const joinTexts = (nodes: MarkupNode[]): string =>
  nodes
    .map((node) => {
      if (typeof node === 'string') return node;
      const text = joinTexts(node.children);
      return node.tag === 'br' || BLOCKS.has(node.tag) ? `${text} ` : text;
    })
    .join('');
