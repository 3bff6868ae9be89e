/** The words agreed with the loyalty programme's page. Every message carries this method. */
export const VELMORA_VAULT = 'VELMORA_VAULT';
/** `{event, data}`: an event for the app's analytics. */
export const VELMORA_ANALYTICS = 'VELMORA_ANALYTICS';
/** `{url}`: a link that opens outside the app. */
export const VELMORA_EXTERNAL_LINK = 'VELMORA_EXTERNAL_LINK';
