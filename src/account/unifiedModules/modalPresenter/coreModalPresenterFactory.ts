import { Keyboard } from 'react-native';
import { CoreIoC } from '#/shell/coreModules/CoreIoC';
import { type CoreWebViewPlugin, CoreWebViewPluginRegistry } from '#/shell/coreModules/CoreWebViewPluginRegistry';
import { type ActionItem, ActionItemTypes } from './actionItems';
import { type ModalConfig, modalPresenterStore } from './modalPresenterStore';

let current: unknown;

/** The alert to show; a later one replaces it. */
const alertPresenterStore = {
  set: (alert: unknown) => {
    current = alert;
  },
  get: () => current,
};

let lastNumber = 0;

/** Never the same twice. */
function generateNewModalId() {
  lastNumber += 1;
  return `modal-${lastNumber}`;
}

/** A modal covers the phone's screen and takes its touches; only an open keyboard would still move what is below. */
function preventParentScrolling() {
  Keyboard.dismiss();
}

/** Lets a web page change the title and the buttons of the modal that it is shown in: the one on top. */
const UpdateModalPresenterConfigPlugin = {
  id: 'core/update-modal-presenter-config',
  onConfigUpdate(config: ModalConfig) {
    const top = modalPresenterStore.getModals().at(-1);
    if (top) modalPresenterStore.update({ id: top.id, update: { config } });
  },
} satisfies CoreWebViewPlugin;

export const Keys = { IModalPresenter: 'keys/core/libs/modal-presenter-contract' } as const;

/** Shows modals for the core modules; the app makes one. */
export function coreModalPresenterFactory() {
  const presenter = {
    /** Once per process. */
    initialize() {
      try {
        CoreIoC.register(Keys.IModalPresenter, presenter);
        CoreWebViewPluginRegistry.add(UpdateModalPresenterConfigPlugin);
      } catch (error) {
        if (!(error instanceof Error)) return;
        throw new Error('CoreModalPresenter already initialized and registered. Please only call initialize once', {
          cause: error,
        });
      }
    },

    /** Completes the caller's `config`: a first modal is never nested, a missing button is none. */
    presentModal(config: ModalConfig, content: unknown) {
      const id = generateNewModalId();
      preventParentScrolling();
      if (config.nested && !modalPresenterStore.hasModals()) config.nested = false;
      config.leadingActionItem ??= { type: ActionItemTypes.NONE };
      config.trailingActionItem ??= { type: ActionItemTypes.NONE };
      modalPresenterStore.add({ id, modal: { config, content } });

      const updateConfig = (update: ModalConfig) => modalPresenterStore.update({ id, update: { config: update } });
      return {
        setLeadingActionItem: (leadingActionItem: ActionItem) => updateConfig({ leadingActionItem }),
        setTrailingActionItem: (trailingActionItem: ActionItem) => updateConfig({ trailingActionItem }),
        setTitleText: (titleText: string) => updateConfig({ titleText }),
        dismiss: () => modalPresenterStore.dismiss(id),
        setOnDismiss: (callback: () => void) => modalPresenterStore.setOnDismiss({ id, callback }),
      };
    },

    dismissAllModals: modalPresenterStore.dismissAll,
    presentAlert: (alert: unknown) => alertPresenterStore.set(alert),
  };
  return presenter;
}
