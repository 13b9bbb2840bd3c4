import { render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { testOnIos } from '../../../../jest/systems';
import { SnackbarSlot } from './SnackbarSlot';

testOnIos('a message is read aloud, without its markup', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const message = '<p><span>Success!</span> Car connected.</p>';
  const config = { type: 'SUCCESS' as const, message };
  await render(<SnackbarSlot config={config} visible onHidden={() => {}} />);
  expect(announce.mock.calls).toEqual([['Success! Car connected.', { queue: true }]]);
});
