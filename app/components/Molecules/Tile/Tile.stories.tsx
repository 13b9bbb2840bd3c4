import type { Meta, StoryObj } from '@storybook/react-native';
import { Examples } from '#/catalogue/Examples';
import { doNothing } from '#/catalogue/samples';
import { Tile } from './Tile';

export default { title: 'Molecules' } satisfies Meta;

const BODY = 'optional body';

export const TileExample: StoryObj = {
  name: 'Tile',
  render: () => (
    <Examples gap="20">
      <Tile title="Default no body" variant="default" onPress={doNothing} />
      <Tile title="Default w/ body" body={BODY} onPress={doNothing} />
      <Tile title="Inactive" body={BODY} inactive onPress={doNothing} />
      <Tile title="Success" variant="success" body={BODY} />
      <Tile
        title="error"
        variant="error"
        body={BODY}
        errorMessage="Error message"
        onPress={doNothing}
      />
      <Tile title="Focused" variant="focused" body={BODY} onPress={doNothing} />
    </Examples>
  ),
};
