export { externalUrlBlockList, externalUrlBlockListWithPlaystore } from './externalUrlBlockList';
