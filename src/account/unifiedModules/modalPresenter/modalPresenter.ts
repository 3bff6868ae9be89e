import { coreModalPresenterFactory } from './coreModalPresenterFactory';

/** The app's one presenter of the core modules' modals. */
export const ModalPresenter = coreModalPresenterFactory();
