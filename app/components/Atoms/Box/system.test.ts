import { Platform } from 'react-native';
import { nativeTheme } from '#/theme/nativeTheme';
import { themes } from '#/theme/themes';
import * as maps from './propMaps';
import { shadow, system } from './system';

const theme = nativeTheme(themes.DruskTheme);
const style = system(
  maps.space,
  maps.background,
  maps.border,
  maps.flexbox,
  maps.layout,
  maps.opacity,
  maps.position,
);

afterEach(() => {
  Platform.OS = 'ios';
});

test.each([
  ['a zero sets nothing', { left: 0, m: 0 }, {}],
  ['an opacity of zero does', { opacity: 0 }, { opacity: 0 }],
  ['a zero as text does', { mt: '0' }, { marginTop: '0' }],
  ['a number finds its step', { gap: 8 }, { gap: 8 }],
  ['a value that is no token stays', { width: 70, height: '100%' }, { width: 70, height: '100%' }],
  ['a length becomes a number', { width: '24px' }, { width: 24 }],
  ['a colour token', { background: 'appBackground.fill' }, { backgroundColor: '#FFFFFF' }],
  ['an unknown token stays', { background: 'white' }, { backgroundColor: 'white' }],
  ['the later entry wins', { mx: '8', ml: '4' }, { marginLeft: 8, marginRight: 8 }],
  [
    'a name every record has is no token',
    { background: 'toString' },
    { backgroundColor: 'toString' },
  ],
])('%s', (_, props, expected) => {
  expect(style({ ...props, theme })).toEqual(expected);
});

test.each([
  ['android', 600, 'bold'],
  ['android', 400, 'normal'],
  ['android', 500, '500'],
  ['ios', 600, '600'],
] as const)('on %s the weight %d is %s', (os, weight, expected) => {
  Platform.OS = os;
  const weights = system({ fontWeight: { attribute: 'fontWeight', scale: 'fontWeights' } });
  const props = { fontWeight: weight, theme };
  expect(weights(props)).toEqual({ fontWeight: expected });
});

test.each([
  ['ios', 'card.active', { boxShadow: '1px 1px 2px #E9ECF0' }],
  ['android', 'card.active', { elevation: 2 }],
  ['android', 'shadow.actionSheet.dropShadow', { elevation: 18 }],
] as const)('on %s the shadow %s', (os, name, expected) => {
  Platform.OS = os;
  const props = {
    boxShadowBlur: `${name}.blur`,
    boxShadowColor: `${name}.color`,
    boxShadowOffsetX: `${name}.x`,
    boxShadowOffsetY: `${name}.y`,
  };
  expect(shadow(maps.shadow)({ ...props, theme })).toEqual(expected);
});

test('a shadow without blur', () => {
  const props = { boxShadowOffsetY: '3px', boxShadowColor: '#000000' };
  expect(shadow(maps.shadow)({ ...props, theme })).toEqual({ boxShadow: '0 3px #000000' });
  Platform.OS = 'android';
  expect(shadow(maps.shadow)({ ...props, theme })).toEqual({ elevation: 0 });
});
