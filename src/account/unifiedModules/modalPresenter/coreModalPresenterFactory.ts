import { CoreIoC } from '#/shell/coreModules/CoreIoC';
import { CoreWebViewPluginRegistry } from '#/shell/coreModules/CoreWebViewPluginRegistry';
import { ActionItemTypes, type ActionItem } from './actionItems';
import { alertPresenterStore } from './alertPresenterStore';
import { generateNewModalId } from './generateNewModalId';
import { modalPresenterStore, type ModalConfig } from './modalPresenterStore';
import { preventParentScrolling } from './preventParentScrolling';
import { UpdateModalPresenterConfigPlugin } from './updateModalPresenterConfigPlugin';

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
