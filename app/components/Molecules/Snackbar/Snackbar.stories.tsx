/*
 * Puts the message bar into the component catalogue: one bar for each of the four types, then one
 * with a long text and one with markup. The bars are drawn directly, without a provider, so they
 * neither slide nor hide by themselves.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { Snackbar } from './Snackbar';

export default { title: 'Molecules' } satisfies Meta;

/**
 * Holds no `<p>`, so it takes the plain text branch and must wrap there.
 */
const LONG =
  'Will all of this text fit into the box? It seems that there is rather a lot of it. Perhaps the box grows with it, perhaps it does not. Who can say before having tried? Let us add one more sentence and see how it looks now.';

export const SnackbarExample: StoryObj = {
  name: 'Snackbar',
  render: () => (
    <ScrollView>
      <Snackbar type="SUCCESS" icon="schedule" message="Success" />
      <Snackbar type="ERROR" message="Error" />
      <Snackbar type="WARNING" message="Warning" />
      <Snackbar type="INFO" message="Info" />
      <Snackbar type="INFO" message={LONG} />
      <Snackbar type="SUCCESS" message="<p><span>Bold text!</span> and some normal text.</p>" />
    </ScrollView>
  ),
};
