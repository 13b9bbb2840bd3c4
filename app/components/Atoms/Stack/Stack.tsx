import {
  Children,
  Fragment,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useMemo,
} from 'react';
import { Box, type BoxProps } from '../Box/Box';
import { Divider } from '../Divider/Divider';

export type StackProps = BoxProps & {
  axis?: 'vertical' | 'horizontal';
  reversed?: boolean;
  /** A hairline between each two children. */
  divider?: boolean;
};

type Item = { key: string; node: ReactNode };

/** The children that can draw something, out of their fragments, each with a key of its own. */
function flatten(children: ReactNode, path: string[] = []): Item[] {
  return Children.toArray(children).flatMap((node, index): Item[] => {
    const key = [...path, String((isValidElement(node) && node.key) || index)];
    if (isValidElement(node) && node.type === Fragment) {
      return flatten((node as ReactElement<{ children?: ReactNode }>).props.children, key);
    }
    return [{ key: key.join('.'), node }];
  });
}

/** Lays its children out along one axis with an even gap. */
export function Stack({
  axis = 'vertical',
  reversed = false,
  divider = false,
  children,
  ...props
}: StackProps) {
  const items = useMemo(() => {
    const all = flatten(children);
    return all.map(({ key, node }, index) => (
      <Fragment key={key}>
        {node}
        {divider && index < all.length - 1 && <Divider />}
      </Fragment>
    ));
  }, [children, divider]);
  const direction = axis === 'vertical' ? 'column' : 'row';
  return (
    <Box direction={reversed ? `${direction}-reverse` : direction} {...props}>
      {items}
    </Box>
  );
}
