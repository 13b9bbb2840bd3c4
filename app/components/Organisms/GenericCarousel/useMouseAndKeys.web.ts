import { type RefObject, useEffect } from 'react';
import type { ScrollViewInstance } from 'react-native';

/** A press that moves less than this is a click. */
const CLICK = 6;
/** Of an item: who drags it so far wants the next one. */
const ENOUGH = 0.15;

/** Lets a mouse drag the carousel as a finger does, and the arrow keys turn it item by item. */
export function useMouseAndKeys(scroller: RefObject<ScrollViewInstance | null>, itemWidth: number) {
  useEffect(() => {
    const node = scroller.current?.getScrollableNode() as HTMLElement | undefined;
    if (!node) return;
    const stop = new AbortController();
    const listen = <Type extends keyof WindowEventMap>(
      target: HTMLElement | Window,
      type: Type,
      handle: (event: WindowEventMap[Type]) => void,
    ) =>
      target.addEventListener(type, handle as EventListener, {
        capture: true,
        signal: stop.signal,
      });
    let start: { pointer: number; scroll: number } | undefined;
    let isDragged = false;

    const turnTo = (index: number) =>
      scroller.current?.scrollTo({ x: index * itemWidth, animated: true });

    listen(node, 'pointerdown', ({ clientX, pointerType }) => {
      isDragged = false;
      if (pointerType === 'mouse') start = { pointer: clientX, scroll: node.scrollLeft };
    });
    listen(window, 'pointermove', ({ clientX }) => {
      if (!start) return;
      const moved = clientX - start.pointer;
      isDragged ||= Math.abs(moved) > CLICK;
      if (!isDragged) return;
      // Otherwise the browser pulls it back to an item on the way.
      node.style.scrollSnapType = 'none';
      node.style.userSelect = 'none';
      node.scrollLeft = start.scroll - moved;
    });
    listen(window, 'pointerup', () => {
      if (start && isDragged) {
        const way = (node.scrollLeft - start.scroll) / itemWidth;
        const lead = Math.abs(way) > ENOUGH ? Math.sign(way) * (0.5 - ENOUGH) : 0;
        turnTo(Math.round(node.scrollLeft / itemWidth + lead));
      }
      start = undefined;
    });
    listen(node, 'scrollend', () => {
      const index = node.scrollLeft / itemWidth;
      const isSettled = !start && Math.abs(index - Math.round(index)) < 0.01;
      if (isSettled) Object.assign(node.style, { scrollSnapType: '', userSelect: '' });
    });
    listen(node, 'click', (event) => {
      if (!isDragged) return;
      event.preventDefault();
      event.stopPropagation();
    });
    listen(node, 'keydown', (event) => {
      const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
      if (!step) return;
      event.preventDefault();
      turnTo(Math.round(node.scrollLeft / itemWidth) + step);
    });
    return () => stop.abort();
  }, [scroller, itemWidth]);
}
