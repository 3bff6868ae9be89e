import { NativeModules } from 'react-native';
import { createReportingModules, type VendorReport } from './reportingModules';

const PAUSE_IN_MS = 1_000;
/** A server that doesn't answer must not hold the connections that the page needs. */
const LONGEST_SENDING_IN_MS = 10_000;

/**
 * A site has no shell with the vendors' libraries: its own server passes on to them what the page reports. One request at a
 * time, and what can't be sent is lost, as figures that are missing harm nobody.
 */
export function reportToSite() {
  let waiting: string[] = [];
  let isSending = false;

  async function send(keepalive = false) {
    const body = `[${waiting.join()}]`;
    waiting = [];
    const limit = new AbortController();
    const timer = setTimeout(() => limit.abort(), LONGEST_SENDING_IN_MS);
    const headers = { 'content-type': 'application/json' };
    await fetch('/reports', { method: 'POST', headers, body, keepalive, signal: limit.signal }).catch(() => undefined);
    clearTimeout(timer);
  }

  async function sendAll() {
    isSending = true;
    while (waiting.length > 0) {
      await new Promise((resolve) => setTimeout(resolve, PAUSE_IN_MS));
      if (waiting.length > 0) await send();
    }
    isSending = false;
  }

  const modules = createReportingModules((vendor, name, params = {}) => {
    // As text at once: by the time it is sent it may have changed.
    waiting.push(JSON.stringify({ vendor, name, params } satisfies VendorReport));
    if (!isSending) void sendAll();
  });
  Object.assign(NativeModules, modules);
  // The browser goes on with it when the page has gone.
  addEventListener('pagehide', () => waiting.length > 0 && void send(true));
}
