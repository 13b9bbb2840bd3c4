import { render, screen } from '@testing-library/react-native';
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
