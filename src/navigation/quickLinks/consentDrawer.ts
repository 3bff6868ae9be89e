interface ConsentManager {
  showDrawer?(element: string): void;
}

/** The consent manager puts itself on the web page. */
export function showConsentDrawer() {
  const { cm } = (globalThis as { Osano?: { cm?: ConsentManager } }).Osano ?? {};
  cm?.showDrawer?.('osano-cm-dom-info-dialog-open');
}
