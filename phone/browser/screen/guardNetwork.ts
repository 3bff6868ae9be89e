import type { Device } from '../../modules/device.ts';
import { loopbackAddress } from '../../modules/loopbackAddress.ts';

/** Browsers refuse this port by themselves: a request to it fails as one without a network does. */
const nowhere = '127.0.0.1:1';

/** Lets the app's requests through to this machine only, and to nothing while the phone has no network. */
export function guardNetwork(device: Device): readonly string[] {
  const refusedAddresses: string[] = [];
  const sockets = new Set<GuardedWebSocket>();

  function refuse(address: string) {
    refusedAddresses.push(address);
    console.error(`Refused: ${new URL(address).origin} is not on this machine`);
  }

  function redirect(given: string | URL): string {
    const address = new URL(given, location.href);
    if (address.protocol === 'data:' || address.protocol === 'blob:') return address.href;
    const allowed = loopbackAddress(address.href, location.origin);
    if (!allowed) refuse(address.href);
    if (allowed && device.value.isConnected) return allowed;
    return `${address.protocol}//${nowhere}/`;
  }

  const { fetch, navigator, XMLHttpRequest } = window;
  window.fetch = (input, init) => {
    if (!(input instanceof Request)) return fetch(redirect(input), init);
    return fetch(new Request(redirect(input.url), input), init);
  };

  const open = XMLHttpRequest.prototype.open as (...parts: unknown[]) => void;
  XMLHttpRequest.prototype.open = function (method: string, url: string | URL, ...rest: unknown[]) {
    open.call(this, method, redirect(url), ...(rest.length === 0 ? [true] : rest));
  };

  const sendBeacon = navigator.sendBeacon.bind(navigator);
  navigator.sendBeacon = (url, body) => sendBeacon(redirect(url), body);

  class GuardedWebSocket extends WebSocket {
    private isLost = false;

    constructor(url: string | URL, protocols?: string | string[]) {
      super(redirect(url), protocols);
      sockets.add(this);
      // Registered first: once the app has heard of the loss, the polite closing behind it is none of its business.
      this.addEventListener('close', (event) => {
        sockets.delete(this);
        if (this.isLost && event.isTrusted) event.stopImmediatePropagation();
      });
    }

    lose() {
      this.isLost = true;
      this.close();
      this.dispatchEvent(new Event('error'));
      this.dispatchEvent(new CloseEvent('close', { code: 1006, wasClean: false }));
    }
  }
  window.WebSocket = GuardedWebSocket;
  device
    .changesOf((state) => state.isConnected)
    .subscribe((isConnected) => !isConnected && sockets.forEach((socket) => socket.lose()));

  // Pictures and frames: the page's own policy stops them, and tells.
  document.addEventListener('securitypolicyviolation', ({ blockedURI }) => {
    if (URL.canParse(blockedURI)) refuse(blockedURI);
  });
  return refusedAddresses;
}
