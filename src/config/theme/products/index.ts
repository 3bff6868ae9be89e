/** The utilities that the core modules share. */
export { generateNewModalId } from '../modalPresenter/generateNewModalId';
export { deepMerge } from './deepMerge';
export { getProductKey, getProductTheme } from './productTheme';
export { setUpDarkModeListeners } from './setUpDarkModeListeners';
