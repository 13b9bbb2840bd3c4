import { Parser } from 'htmlparser2';

export type MarkupNode =
  | string
  | {
      tag: string;
      href?: string;
      /** Of a numbered list. */
      start?: string;
      /** Of a picture. */
      src?: string;
      alt?: string;
      children: MarkupNode[];
    };

type Element = Exclude<MarkupNode, string>;

/** What stands by itself; all else runs on with the text around it. */
const BLOCKS = new Set([
  ...'html body main section article aside header footer address center div'.split(' '),
  ...'h1 h2 h3 h4 h5 h6 p pre blockquote hr img figcaption'.split(' '),
  ...'ul ol li dt dd th td'.split(' '),
]);

/** What a page tells the browser alone. A head that is never closed holds the page, too. */
const UNSEEN = new Set(['head', 'meta', 'title', 'style', 'script']);

/** A blank between two items is no text. */
const LISTS = new Set(['ul', 'ol']);

/** A line break beside a tag only lays out the source; one inside a text is meant. */
const joinLines = (markup: string) =>
  markup
    .replace(/(<br\s*\/?>)\s+/gi, '$1')
    .replace(/(?<=>)\s+|(?<!\s)\s+(?=<)/g, (blank) => (/[\r\n]/.test(blank) ? ' ' : blank));

/** Reads markup into a tree of tags and texts; of the attributes only those above stay. */
export function parseMarkup(markup?: string | null): MarkupNode[] {
  const root: Element = { tag: 'html', children: [] };
  const open = [root];
  const parser = new Parser({
    onopentag(tag, { href, start, src, alt }) {
      // A link may hold blocks, which stand by themselves.
      const link = BLOCKS.has(tag) ? open.findLast((around) => around.href)?.href : href;
      // A paragraph of an item looks like its other texts: a centred one would leave its bullet.
      const isOfItem = tag === 'p' && open.some((around) => around.tag === 'li');
      const name = isOfItem ? 'div' : tag;
      const element: Element = { tag: name, href: link, start, src, alt, children: [] };
      open.at(-1)?.children.push(element);
      open.push(element);
    },
    ontext(text) {
      const parent = open.at(-1) ?? root;
      if (LISTS.has(parent.tag) && !text.trim()) return;
      const last = parent.children.at(-1);
      if (typeof last === 'string') parent.children[parent.children.length - 1] = last + text;
      else parent.children.push(text);
    },
    onclosetag() {
      const element = open.pop();
      if (!element) return;
      const hasBlocks = element.children.some(isBlock);
      if (UNSEEN.has(element.tag) && !hasBlocks) open.at(-1)?.children.pop();
      if (!LISTS.has(element.tag) && hasBlocks) takeApart(element);
      if (isBlock(element)) trimEdges(element);
    },
  });
  parser.end(joinLines(markup?.trim() ?? ''));
  if (root.children.length > 1) takeApart(root);
  return root.children;
}

export const isBlock = (node: MarkupNode) => typeof node !== 'string' && BLOCKS.has(node.tag);

const isBlank = (node: MarkupNode) => typeof node === 'string' && !node.trim();

/** Lets each block inside of it stand by itself, and so what runs on between two of them. */
function takeApart(element: Element) {
  const { tag, href } = element;
  const parts: Element[] = [];
  let run: Element | undefined;
  for (const node of element.children) {
    if (typeof node !== 'string' && isBlock(node)) {
      // An empty one only parts what is around it: a phone would give it a line.
      if (node.tag !== 'div' || node.children.some(Boolean)) parts.push(node);
      run = undefined;
    } else if (run) {
      run.children.push(node);
    } else if (!isBlank(node)) {
      run = { tag: tag === 'html' || tag === 'li' ? 'div' : tag, href, children: [node] };
      parts.push(run);
    }
  }
  for (const part of parts) trimEdges(part);
  // A lone paragraph is the item's text.
  const isOneText = tag === 'li' && parts.length === 1 && parts[0].tag === 'div';
  element.children = isOneText ? parts[0].children : parts;
  if (tag !== 'li') element.tag = 'html';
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
