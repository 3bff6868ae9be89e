import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { Dependencies } from '#/app/dependencies';
import { getUserDetails } from '#/config/session/sessionSelectors';
import { carryOut } from '#/store/effects/carryOut';
import { useComponentEffects } from '#/store/effects/useComponentEffects';
import { accountActions } from '../../model/accountSlice';
import { NativeWebView, type NativeWebViewProps } from '../view/NativeWebView';
import { usePageTrust } from '#/config/urls/usePageTrust';
import { USER_DETAILS_UPDATED, type WebViewEffect } from './handleWebviewMessages';
import { isSentByTrustedPage } from '#/config/urls/isSentByTrustedPage';
import { mergeUserDetails } from './mergeUserDetails';
import webViewMessageStream from './webViewMessageStream';
import { type PostedMessage, WVMessageType } from './webViewMessages';

function carryOutPageEffect(effect: WebViewEffect, dependencies: Dependencies) {
  if (effect.type !== USER_DETAILS_UPDATED) {
    carryOut(effect, dependencies);
    return;
  }
  const { store } = dependencies;
  const details = mergeUserDetails(getUserDetails(store.getState()), effect.payload);
  if (details) store.dispatch(accountActions.setUserDetails(details));
}

/**
 * The bet that waits for funds is the one that the app opened the screen for: a page only repeats what its address says,
 * which a link may have written.
 */
function withOwnBet(message: PostedMessage, openedWith: object = {}): PostedMessage {
  if (message.type !== WVMessageType.TOP_UP_COMPLETE_ACTION) return message;
  const { betNowSource, betKey } = openedWith as Readonly<Record<string, unknown>>;
  return { ...message, payload: { ...(message.payload as object), betNowSource, betKey } };
}

/** A web page inside the app whose messages the app follows; its owner hears those of a trusted page, too. */
export function ConnectedNativeWebView(props: NativeWebViewProps) {
  const isTrusted = usePageTrust();
  const openedWith = useContext(NavigationRouteContext)?.params;
  const follow = useComponentEffects(webViewMessageStream, carryOutPageEffect);
  return (
    <NativeWebView
      {...props}
      onMessage={(message) => {
        if (!isSentByTrustedPage(message, props.uri, isTrusted)) return;
        follow(withOwnBet(message, openedWith));
        props.onMessage?.(message);
      }}
    />
  );
}
