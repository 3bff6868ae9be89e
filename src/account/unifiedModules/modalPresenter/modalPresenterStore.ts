/*
 * Keeps the presented modals in module state, so all importers share one list, with a map of
 * callbacks by modal id beside it. Changes replace the array instead of altering it, so one that
 * getModals gave out earlier stays as it was. Both ways of dismissing go through one removal,
 * which also runs the callbacks.
 */
import type { ActionItem } from './actionItems';

export interface ModalConfig {
  /** Opens on top of the modal that is already shown. */
  nested?: boolean;
  leadingActionItem?: ActionItem;
  trailingActionItem?: ActionItem;
  titleText?: string;
  [field: string]: unknown;
}

interface PresentedModal {
  id: string;
  modal: { config: ModalConfig; content: unknown };
}

let presented: readonly PresentedModal[] = [];
const dismissCallbacks = new Map<string, () => void>();

function remove(isDismissed: (modal: PresentedModal) => boolean) {
  const dismissed = presented.filter(isDismissed);
  // The list shrinks before the callbacks run, so one that asks hasModals no longer counts the
  // dismissed modals.
  presented = presented.filter((modal) => !isDismissed(modal));
  for (const { id } of dismissed) {
    const onDismiss = dismissCallbacks.get(id);
    dismissCallbacks.delete(id);
    onDismiss?.();
  }
}

/** The modals on show, in the order in which they were presented. */
export const modalPresenterStore = {
  add: (modal: PresentedModal) => {
    presented = [...presented, modal];
  },
  update: ({ id, update }: { id: string; update: { config: ModalConfig } }) => {
    // Configs merge field by field: an update with only a titleText leaves the action items in
    // place.
    presented = presented.map((entry) =>
      entry.id === id ? { id, modal: { ...entry.modal, config: { ...entry.modal.config, ...update.config } } } : entry,
    );
  },
  dismiss: (id: string) => remove((modal) => modal.id === id),
  setOnDismiss: ({ id, callback }: { id: string; callback: () => void }) => {
    dismissCallbacks.set(id, callback);
  },
  dismissAll: () => remove(() => true),
  hasModals: () => presented.length > 0,
  getModals: () => presented,
};
