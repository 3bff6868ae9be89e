let current: unknown;

/** The alert to show; a later one replaces it. */
export const alertPresenterStore = {
  set: (alert: unknown) => {
    current = alert;
  },
  get: () => current,
};
