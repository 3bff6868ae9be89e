import type { CoreWebViewPlugin } from '#/shell/coreModules/CoreWebViewPluginRegistry';
import { modalPresenterStore, type ModalConfig } from './modalPresenterStore';

/** Lets a web page change the title and the buttons of the modal that it is shown in: the one on top. */
export const UpdateModalPresenterConfigPlugin = {
  id: 'core/update-modal-presenter-config',
  onConfigUpdate(config: ModalConfig) {
    const top = modalPresenterStore.getModals().at(-1);
    if (top) modalPresenterStore.update({ id: top.id, update: { config } });
  },
} satisfies CoreWebViewPlugin;
