import { fireEvent, render, screen } from '@testing-library/react-native';
import { Accordian, AccordianPrimaryText } from './Accordian';

test('what an open section says is read apart from its title, and hidden while it is closed', async () => {
  await render(
    <Accordian title="Costs">
      <AccordianPrimaryText>They depend on your tariff.</AccordianPrimaryText>
    </Accordian>,
  );
  expect(screen.queryByText('They depend on your tariff.')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Costs', expanded: false }));
  const title = screen.getByRole('button', { name: 'Costs', expanded: true });
  const text = screen.getByText('They depend on your tariff.');
  let around = text.parent;
  while (around && around !== title) around = around.parent;
  expect(around).toBeNull();
});
