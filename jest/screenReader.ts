// What VoiceOver makes of the screen: at which things it stops, and what it says there.
import { screen } from '@testing-library/react-native';
import { AccessibilityInfo, StyleSheet } from 'react-native';

type Element = NonNullable<typeof screen.root>;

type Stop = {
  name: string;
  role?: string;
  value?: string;
  hint?: string;
  /** Controls that lie in it: VoiceOver reads the whole, and never gets to them. */
  swallowed: string[];
};

const isElement = (child: Element | string): child is Element => typeof child !== 'string';

const isHidden = ({ type, props }: Element) =>
  Boolean(props.accessibilityElementsHidden ?? props['aria-hidden']) ||
  (type === 'Modal' && props.visible === false) ||
  StyleSheet.flatten(props.style)?.display === 'none';

const getParts = (element: Element) =>
  element.children.filter(isElement).filter((child) => !isHidden(child));

const getRole = ({ type, props }: Element): string | undefined =>
  props.role ?? props.accessibilityRole ?? (type === 'TextInput' ? 'field' : undefined);

/** Views are read only when they ask for it, these without being asked. */
const isStop = ({ type, props }: Element): boolean =>
  props.accessible ?? ['Text', 'TextInput', 'RCTSwitch'].includes(String(type));

const CONTROLS = ['field', 'adjustable', 'button', 'checkbox', 'link', 'radio', 'switch', 'tab'];
const isControl = (element: Element) =>
  isStop(element) && CONTROLS.includes(getRole(element) ?? '');

const DRAWN = ['backgroundColor', 'borderWidth', 'opacity', 'overflow', 'transform'] as const;

/** A view that neither draws nor does anything isn't made on phones, and its label is lost. */
const isLeftOut = ({ type, props }: Element) => {
  const style = StyleSheet.flatten(props.style) ?? {};
  const isNeeded = props.accessible || props.testID || props.collapsable === false;
  return type === 'View' && !isNeeded && DRAWN.every((name) => style[name] === undefined);
};

/** Its own label, or all that it holds. */
function getName(element: Element): string {
  const { type, props, children } = element;
  const label = props['aria-label'] ?? props.accessibilityLabel;
  if (label && !isLeftOut(element)) return label;
  if (type === 'TextInput') return props.placeholder ?? '';
  if (type === 'Text') {
    return children.map((child) => (isElement(child) ? getName(child) : child)).join('');
  }
  return getParts(element).map(getName).filter(Boolean).join(', ');
}

const findControls = (element: Element): string[] =>
  getParts(element).flatMap((part) => [
    ...(isControl(part) ? [getName(part)] : []),
    ...findControls(part),
  ]);

const describe = (element: Element): Stop => ({
  name: getName(element).trim(),
  role: getRole(element),
  value: element.props['aria-valuetext'] ?? element.props.accessibilityValue?.text,
  hint: element.props.accessibilityHint,
  // The links of a text are stops of their own.
  swallowed: element.type === 'Text' ? [] : findControls(element),
});

const collect = (element: Element): Stop[] =>
  isStop(element) ? [describe(element)] : getParts(element).flatMap(collect);

/** All that VoiceOver stops at, in its order. */
export const listStops = () => (screen.root ? collect(screen.root) : []);

/** The first thing that is called so, and is of this kind if one is named. */
export function findStop(name: RegExp, role?: string) {
  const stops = listStops();
  const found = stops.find((stop) => name.test(stop.name) && (!role || stop.role === role));
  if (!found) throw new Error(`No ${name} among:\n${stops.map((stop) => stop.name).join('\n')}`);
  return found;
}

/** Notes what is said without being asked for. */
export function listen() {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  return () => announce.mock.calls.map(([text]) => text);
}
