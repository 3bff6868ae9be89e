/*
 * Wraps the app's browser page components so that they load with the phone's session and through
 * redirected addresses. SessionCookie holds a page back until the cookie step has run, then lets
 * it load. Messages travel back through followSession where a page may change the session, and
 * then on to the app. Core pages are also kept in a map by id, so that the module can speak to
 * them from outside React.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { WVMessageType } from '#/account/webViews/messages/webViewMessages';
import { HostType } from '#/config/environment/hostTypes';
import type { NativeCoreWebViewProps } from '#/shell/coreModules/CoreWebView';
import { BridgePage as BrowserBridgePage, type BridgePageProps } from '#/shell/webPages/BridgePage';
import { CorePage as BrowserCorePage } from '#/shell/webPages/CorePage';
import type { MessageToPage, PageListener, PageMessage } from '#/shell/webPages/PageFrame';
import { loopbackAddress } from '../../modules/loopbackAddress.ts';
import { VizPage as BrowserVizPage, type VizPageProps } from '#/shell/webPages/VizPage';
import { shareSession } from './pageCookies.ts';

/** What lies outside this machine is left to the page's own policy, which refuses it and tells. */
export const redirect = (address: string) => loopbackAddress(address, location.origin) ?? address;

/** Pages find the session in a cookie. */
function SessionCookie({ hasSession, children }: { hasSession: boolean; children: ReactNode }) {
  // False on the first render, so the children appear only after the effect below has run.
  const [isSet, setIsSet] = useState(false);
  useEffect(() => {
    shareSession(hasSession ? window.phone?.shell.account.token : undefined);
    // The page must not load before: it reads the cookie when it does.
    // oxlint-disable-next-line react/set-state-in-effect
    setIsSet(true);
  }, [hasSession]);
  return isSet && children;
}

/** The account site's pages are part of the shell: a log-in there is one on the phone. */
function followSession({ type, payload, pageUrl }: PageMessage) {
  // Only a page from this origin may change the phone's session; the same message from elsewhere
  // is ignored here, though the app still gets it.
  if (type !== WVMessageType.SESSION_CHANGED || pageUrl !== location.origin) return;
  // A session in the payload means a log-in with its token; a missing one means a log-out.
  const { session } = payload as { session?: { token: string } };
  const account = window.phone?.shell.account;
  void (session ? account?.takeOver(session.token) : account?.logOut());
}

export function BridgePage({
  config,
  source,
  onDispatchToReact,
  ...props
}: BridgePageProps & { config?: { session?: object } }) {
  // Only whether there is a session matters here. When that changes, the key mounts SessionCookie
  // anew, so the page is taken away and loads again after the cookie step.
  const hasSession = config?.session !== undefined;
  return (
    <SessionCookie key={String(hasSession)} hasSession={hasSession}>
      <BrowserBridgePage
        {...props}
        source={{ uri: redirect(source.uri) }}
        onDispatchToReact={(event) => {
          // The phone is told first, then the app.
          followSession(event.nativeEvent);
          onDispatchToReact(event);
        }}
      />
    </SessionCookie>
  );
}

/**
 * Works as BridgePage does, but its messages don't touch the phone's session.
 */
export function VizPage({ config, source, ...props }: VizPageProps & { config?: { session?: object } }) {
  const hasSession = config?.session !== undefined;
  return (
    <SessionCookie key={String(hasSession)} hasSession={hasSession}>
      <BrowserVizPage {...props} source={{ uri: redirect(source.uri) }} />
    </SessionCookie>
  );
}

const corePages = new Map<string, PageListener>();

export const coreWebViewModule = {
  execute: (id: string, message: MessageToPage) => corePages.get(id)?.tell(message),
};

export function CorePage({ id, source, onMessage, ...props }: NativeCoreWebViewProps) {
  // A source that isn't a full address is a path appended to this one. No slash is put between
  // them, so the path must bring its own.
  const accountSite = `${location.origin}/${HostType.ACCOUNT_WEB}`;
  return (
    <SessionCookie hasSession>
      <BrowserCorePage
        {...props}
        id={id}
        ref={(page) => {
          if (page) corePages.set(id, page);
          // React calls this when the page goes or the ref changes. The closure holds the id it
          // was set with, so a changed id removes the old entry.
          return () => void corePages.delete(id);
        }}
        source={redirect(URL.canParse(source) ? source : accountSite + source)}
        onMessage={(event) => {
          followSession(event.nativeEvent);
          onMessage(event);
        }}
      />
    </SessionCookie>
  );
}
