import { createAction } from '@reduxjs/toolkit';

/** The link that opened the app is done with; pages that it filled begin anew. */
export const clearDeeplink = createAction('deeplink/clearDeeplink');
