import { getHeaderPageLinks } from './queries';

test.each([
  [null, {}],
  [
    '</a?page=2>; rel="next", </a?page=1>; rel="previous"',
    { next: '/a?page=2', previous: '/a?page=1' },
  ],
  ['</a?ids=1,2>;title="A, B"; REL = Next', { next: '/a?ids=1,2' }],
  ['</a>; rel="last next"', { next: '/a' }],
  ['</a>; rel="next-archive", </b>; rel=first', {}],
  ['<about:blank>; rel="next"', {}],
  ['</a>; rel="next", </b>; rel="next"', { next: '/b' }],
])('the Link header %s', (header, links) => {
  expect(getHeaderPageLinks(header)).toEqual(links);
});
