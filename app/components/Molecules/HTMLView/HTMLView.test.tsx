import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { HTMLView } from './HTMLView';

test('steps keep their numbers, also where a text stands between them', async () => {
  const steps = '<ol><li>Park</li><li>Plug in</li></ol><p>Wait.</p><ol start="3"><li>Go</li></ol>';
  await render(<HTMLView value={`${steps}<ul><li>Smile</li></ul>`} />);
  expect(screen.getAllByText(/^(\d\.|•)$/).map(({ props }) => props.children)).toEqual([
    '1.',
    '2.',
    '3.',
    '•',
  ]);
});

const PICTURES = `
  <p>Press<img src="red.png" alt="The red one">or <a href="x"><img src="red.png" alt="Offer"></a></p>
  <ol><li>Then<img src="gone.png" alt="The other"></li></ol>`;

test('pictures stand among the texts, open their links, and leave their words where they can’t be loaded', async () => {
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((
      src: string,
      done: (width: number, height: number) => void,
      fail: () => void,
    ) => (src === 'red.png' ? done(300, 200) : fail())) as typeof Image.getSize);
  const onLinkPress = jest.fn();
  await render(<HTMLView value={PICTURES} onLinkPress={onLinkPress} />);
  for (const text of ['Press', 'or', 'Then', 'The other']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  expect(screen.getByRole('image', { name: 'The red one' })).toHaveStyle({ maxWidth: 300 });
  await fireEvent.press(screen.getByRole('link', { name: 'Offer' }));
  expect(onLinkPress).toHaveBeenCalledWith('x');
});

test.each([
  '<a href="x">Offer</a>',
  '<a href="x"><h3>Offer</h3></a>',
  '<a href="x"><ul><li><p>Offer</p></li></ul></a>',
  '<a href="x"><div><div>Offer</div></div></a>',
  '<a href="x"><b><img src="gone.png" alt="Offer"></b></a>',
])('%s is one link', async (value) => {
  jest.spyOn(Image, 'getSize').mockImplementation((() => {}) as unknown as typeof Image.getSize);
  const onLinkPress = jest.fn();
  await render(<HTMLView value={value} onLinkPress={onLinkPress} />);
  const link = screen.getByRole('link', { name: 'Offer' });
  expect(link).toHaveStyle({ textDecorationLine: 'underline' });
  await fireEvent.press(link);
  expect(onLinkPress.mock.calls).toEqual([['x']]);
});
