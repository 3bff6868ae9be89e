/** Attempts in all, while the pricer lags behind the page. */
export const QIB_MAX_RETRY_COUNT = 3;
/** Milliseconds. */
export const QIB_RETRY_INTERVAL = 5_000;
/** As many as fit into one address. */
export const MAX_CHOICES_PER_GET_REQUEST = 20;
