/** The utilities that the core modules share. */
export { generateNewModalId } from '../modalPresenter/generateNewModalId';
export { isActionItemOfType } from '../modalPresenter/actionItems';
export { deepMerge } from './deepMerge';
export { getProductKey, getProductTheme } from './productTheme';
export { setUpDarkModeListeners } from './setUpDarkModeListeners';
