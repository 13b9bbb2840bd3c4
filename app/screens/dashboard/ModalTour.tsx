import { useState } from 'react';
import { Modal } from 'react-native';
import { ModalOverlay } from '#/components/legacy/ModalOverlay/ModalOverlay';
import { DemoToolTips, getDemoModalInfo } from '#/demo/tour';

const keepOpen = () => {};

/** Leads through the demo's dashboard, card by card; only its buttons end it. */
export function ModalTour() {
  const [info, setInfo] = useState(() => getDemoModalInfo(DemoToolTips.WELCOME));
  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={info !== null}
      animationType="fade"
      onRequestClose={keepOpen}
    >
      <ModalOverlay
        title={info?.title}
        text={info?.text}
        buttonText={info?.buttonText}
        onButtonPress={() => setInfo(getDemoModalInfo(info?.nextInfo))}
        hasTail={Boolean(info?.tailDirection)}
        tailDirection={info?.tailDirection}
        modalBoxTopMargin={info?.modalBoxTopMargin}
        testID="modal-dashboard-tour"
        button1TestID="button-dashboard-tour"
      />
    </Modal>
  );
}
