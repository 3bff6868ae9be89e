import { AccessibilityInfo } from 'react-native';

/** The library drops what is to be announced: on the web site, screen readers find it here. */
export function announceInBrowser() {
  const region = document.createElement('div');
  // Firefox 115 doesn't know it as a property.
  region.setAttribute('aria-live', 'polite');
  region.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  document.body.append(region);
  AccessibilityInfo.announceForAccessibility = (text) => {
    // What stands in an alert is read from there.
    const alerts = [...document.querySelectorAll('[role="alert"]')];
    if (!alerts.some(({ textContent }) => textContent.includes(text))) region.textContent = text;
  };
}
