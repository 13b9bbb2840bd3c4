import { useRef, useState } from 'react';
import { Dialog } from '#/components/Atoms/Dialog/Dialog';
import { ModalOverlay } from '#/components/legacy/ModalOverlay/ModalOverlay';
import { DemoToolTips, getDemoModalInfo } from '#/demo/tour';

const keepOpen = () => {};

/** Leads through the demo's dashboard, card by card; only its buttons end it. */
export function ModalTour() {
  const [info, setInfo] = useState(() => getDemoModalInfo(DemoToolTips.WELCOME));
  // The last card keeps its words while it fades away.
  const card = useRef(info);
  card.current = info ?? card.current;
  const { title, text, buttonText, tailDirection, modalBoxTopMargin } = card.current ?? {};
  return (
    <Dialog title={title} visible={info !== null} onRequestClose={keepOpen}>
      <ModalOverlay
        {...{ title, text, buttonText, tailDirection, modalBoxTopMargin }}
        onButtonPress={() => setInfo(getDemoModalInfo(info?.nextInfo))}
        hasTail={Boolean(tailDirection)}
        testID="modal-dashboard-tour"
        button1TestID="button-dashboard-tour"
      />
    </Dialog>
  );
}
