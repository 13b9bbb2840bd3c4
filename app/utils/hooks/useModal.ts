import { useCallback, useState } from 'react';

export const SINGLE_MODAL_ID = 'modal';

export type ModalControls = {
  /** Opens this dialog and closes all others. */
  openModal: (id?: unknown) => void;
  closeModal: (id?: unknown) => void;
  /** Of the one dialog, when there are no several. */
  visible: boolean;
  visibleModalId?: string;
  visibleStates: Readonly<Record<string, boolean>>;
};

/** Buttons pass their event: whatever is no name means the one dialog. */
const toId = (id: unknown) => (typeof id === 'string' ? id : SINGLE_MODAL_ID);

const ONE: readonly string[] = [SINGLE_MODAL_ID];

/** Keeps which of a screen's dialogs is open: one at most. */
export function useModal(ids = ONE): ModalControls {
  const [visibleStates, setVisibleStates] = useState<Record<string, boolean>>(() =>
    Object.fromEntries(ids.map((id) => [id, false])),
  );
  const openModal = useCallback((id?: unknown) => {
    setVisibleStates((states) => ({
      ...Object.fromEntries(Object.keys(states).map((key) => [key, false])),
      [toId(id)]: true,
    }));
  }, []);
  const closeModal = useCallback((id?: unknown) => {
    setVisibleStates((states) => ({ ...states, [toId(id)]: false }));
  }, []);

  const isSingle = ids.length < 2;
  const visible = isSingle && Boolean(visibleStates[SINGLE_MODAL_ID]);
  const openId = Object.keys(visibleStates).find((id) => visibleStates[id]);
  return {
    openModal,
    closeModal,
    visible,
    visibleModalId: isSingle ? (visible ? SINGLE_MODAL_ID : undefined) : openId,
    visibleStates,
  };
}
