import { type RefObject, useRef, useState } from 'react';
import { type ScrollViewInstance, useWindowDimensions, type ViewStyle } from 'react-native';
import { ModalOverlay } from '#/components/legacy/ModalOverlay/ModalOverlay';
import { Dialog } from '#/components/Molecules/Dialog/Dialog';
import { type DemoModalInfo, DemoToolTips, getDemoModalInfo } from '#/demo/tour';
import { type TourTarget, tourTargets } from '#/demo/tourTargets';

const keepOpen = () => {};

type Spot = { top: number; bottom: number };

/** Where a part of the dashboard stands in the window; an edition may lack it. */
const findSpot = (target?: TourTarget) =>
  new Promise<Spot | undefined>((resolve) => {
    const view = target && tourTargets[target].current;
    if (!view) return resolve(undefined);
    view.measureInWindow((_x, top, _width, height) => resolve({ top, bottom: top + height }));
  });

/** The room that a card with its tail needs above or below its target. */
const CARD = 330;
/** What of a target below a card must show, and the tabs under it. */
const TARGET = 130;

/** How far the dashboard has to scroll for the card and its target to fit on the phone together. */
const getShift = ({ top, bottom }: Spot, height: number, isAbove: boolean) =>
  Math.max(0, isAbove ? top - Math.max(height - TARGET, CARD) : bottom - (height - CARD));

/** Puts the card's tail to the target. */
const toTarget = ({ top, bottom }: Spot, height: number, isAbove: boolean): ViewStyle =>
  isAbove
    ? { justifyContent: 'flex-end', paddingBottom: height - top }
    : { justifyContent: 'flex-start', paddingTop: bottom + 12 };

type Card = { info: DemoModalInfo; place?: ViewStyle };

/** The cards in their order, each at what it speaks of. */
function useCards(dashboard: RefObject<ScrollViewInstance | null>) {
  const { height } = useWindowDimensions();
  const scrolled = useRef(0);
  const [card, setCard] = useState<Card | null>(() => {
    const info = getDemoModalInfo(DemoToolTips.WELCOME);
    return info && { info };
  });
  const openNext = async () => {
    const info = getDemoModalInfo(card?.info.nextInfo);
    const spot = await findSpot(info?.target);
    const isAbove = info?.tailDirection === 'down';
    const shift = spot ? getShift(spot, height, isAbove) : 0;
    scrolled.current = info ? scrolled.current + shift : 0;
    dashboard.current?.scrollTo({ y: scrolled.current, animated: !info });
    const moved = spot && { top: spot.top - shift, bottom: spot.bottom - shift };
    setCard(info && { info, place: moved && toTarget(moved, height, isAbove) });
  };
  return { card, openNext };
}

/** Leads through the demo's dashboard, card by card; only its buttons end it. */
export function ModalTour({ dashboard }: { dashboard: RefObject<ScrollViewInstance | null> }) {
  const { card, openNext } = useCards(dashboard);
  // The last card keeps its words while it fades away.
  const shown = useRef(card);
  shown.current = card ?? shown.current;
  const { info, place } = shown.current ?? {};
  return (
    <Dialog title={info?.title} visible={card !== null} onRequestClose={keepOpen}>
      <ModalOverlay
        title={info?.title}
        text={info?.text}
        buttonText={info?.buttonText}
        onButtonPress={openNext}
        hasTail={Boolean(place)}
        tailDirection={info?.tailDirection}
        style={place}
        testID="modal-dashboard-tour"
        button1TestID="button-dashboard-tour"
      />
    </Dialog>
  );
}
