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

const element = (tag: string, ...children: unknown[]) => expect.objectContaining({ tag, children });
const p = (...children: unknown[]) => element('p', ...children);
const RED = element('b', 'red');

test.each([
  ['line breaks between blocks', '<p>One</p>\n<p>Two</p>', [p('One'), p('Two')]],
  [
    'line breaks beside inline tags',
    '<p>\nRead\n<b>this</b>\nnow\n</p>',
    [p('Read ', element('b', 'this'), ' now')],
  ],
  ['line breaks after a break of its own', '<p>To:<br/>\nUs</p>', [p('To:', element('br'), 'Us')]],
  ['a line break at the end', '<p>One</p>Two\n', [p('One'), element('div', 'Two')]],
  ['line breaks inside a text', '<p>Rules\n• One\n• Two</p>', [p('Rules\n• One\n• Two')]],
  [
    'a whole document',
    '<meta charset="utf-8"><html>\n<head><title>Rules</title><style>p { margin: 0 }</style></head>\n<p>One</p>\n<p>Two</p>\n</html>',
    [element('html', p('One'), p('Two'))],
  ],
  [
    'blocks in boxes',
    '<div>\n<div>One</div>\n<p>Two</p>\n</div>',
    [element('html', element('div', 'One'), p('Two'))],
  ],
  [
    'a text beside blocks',
    '<div>Press <b>red</b>: <ul><li>Now</li></ul></div>',
    [element('html', element('div', 'Press ', RED, ':'), element('ul', element('li', 'Now')))],
  ],
  [
    'a text around a picture',
    '<p>Press <b>red</b>:\n<img src="red.png" alt="Red">Done</p>',
    [
      element(
        'html',
        p('Press ', RED, ':'),
        expect.objectContaining({ src: 'red.png' }),
        p('Done'),
      ),
    ],
  ],
  [
    'a picture that is a link',
    '<p><a href="x"><img src="red.png"></a></p>',
    [element('html', element('html', expect.objectContaining({ src: 'red.png', href: 'x' })))],
  ],
  [
    'neighbours in one line',
    '<section>One</section><blockquote><p>Two</p><p>Three</p></blockquote>',
    [element('section', 'One'), element('html', p('Two'), p('Three'))],
  ],
  [
    'a list in a list',
    '<ul><li>One<ul><li>Two</li></ul></li></ul>',
    [element('ul', element('li', element('div', 'One'), element('ul', element('li', 'Two'))))],
  ],
  [
    'an item with a paragraph',
    '<ul><li><p>One</p></li></ul>',
    [element('ul', element('li', 'One'))],
  ],
  [
    'an item whose second paragraph is empty',
    '<ul><li><p>One</p><p> </p></li></ul>',
    [element('ul', element('li', 'One'))],
  ],
  [
    'an item with an empty paragraph between two texts',
    '<ul><li>One<p></p>Two</li></ul>',
    [element('ul', element('li', element('div', 'One'), element('div', 'Two')))],
  ],
  [
    'a head that is never closed',
    '<html><head><title>Rules</title><p>One</p><p>Two</p></html>',
    [element('html', element('html', p('One'), p('Two')))],
  ],
  [
    'an item with two paragraphs',
    '<ul><li><p>One</p><p>Two</p></li></ul>',
    [element('ul', element('li', element('div', 'One'), element('div', 'Two')))],
  ],
  ['a text without a block', 'Press <b>red</b>', [element('div', 'Press ', RED)]],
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
