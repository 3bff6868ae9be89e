// Bot defence for the rest of the app.
export { getPxBlocked, pxStatusChanged } from './blockState';
export { getPxHeaders, resolveCorePx } from './corePx';
export { getCorePxEventListeners } from './pxEvents';
export { pxHeadersReducer } from './pxHeadersSlice';
export { pxVerifyResponse } from './pxVerifyResponse';
