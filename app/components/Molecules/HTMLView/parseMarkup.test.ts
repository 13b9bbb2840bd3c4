import { containsHTML, escapeMarkup, parseMarkup } from './parseMarkup';

test.each([
  ['<p>Hi</p>', true],
  ['<B>bold</B>', true],
  ['x<y and z>w', true],
  ['Use <br/> to break', false],
  ['done </p>', false],
  ['<3 you', false],
  ['a < b > c', false],
  ['', false],
])('%j holds markup: %s', (text, expected) => {
  expect(containsHTML(text)).toBe(expected);
});

const p = (...children: unknown[]) => expect.objectContaining({ tag: 'p', children });

test.each([
  ['line breaks between blocks', '<p>One</p>\n<p>Two</p>', [p('One'), p('Two')]],
  [
    'line breaks beside inline tags',
    '<p>\nRead\n<b>this</b>\nnow\n</p>',
    [p('Read ', expect.objectContaining({ tag: 'b', children: ['this'] }), ' now')],
  ],
  ['line breaks inside a text', '<p>Rules\n• One\n• Two</p>', [p('Rules\n• One\n• Two')]],
  [
    'a whole document',
    '<html>\n<p>One</p>\n<p>Two</p>\n</html>',
    [expect.objectContaining({ tag: 'html', children: [p('One'), p('Two')] })],
  ],
  ['entities', '<p>a &amp; b &lt;i&gt;</p>', [p('a & b <i>')]],
  ['text outside of every tag', 'plain', ['plain']],
])('reads %s', (_, markup, expected) => {
  expect(parseMarkup(markup)).toEqual(expected);
});

test('a value put into markup stays text', () => {
  expect(parseMarkup(`<p>${escapeMarkup('<a href="x">A&B</a>')}</p>`)).toEqual([
    p('<a href="x">A&B</a>'),
  ]);
});
