import { fireEvent, screen } from '@testing-library/react-native';

/** An accordion shows its sections once they are measured, which only a phone does by itself. */
export async function measureSections() {
  const isHidden = { includeHiddenElements: true };
  for (const section of await screen.findAllByTestId(/^hidden-accordion-content/, isHidden)) {
    await fireEvent(section, 'layout', { nativeEvent: { layout: { height: 100 } } });
  }
}
