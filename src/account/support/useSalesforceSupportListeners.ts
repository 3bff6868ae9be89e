/*
 * Turns a request for the support chat into a visit to the support page, and the end of that visit
 * into a survey. A request sets the chat flag in the store and navigates; the router's states are
 * then watched until the page has been reached and left again. Leaving clears the flag and
 * dispatches the survey dialog.
 */
import { useEffect } from 'react';
import { first, skipWhile, switchMap, tap } from 'rxjs';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { globalRouterState$ } from '#/navigation/model/globalRouterState';
import type { GlobalRouterState } from '#/navigation/router/routerTypes';
import { supportChatRequests$ } from '#/navigation/urls/supportChat';
import { supportActions } from '../model/supportSlice';
import { buildSupportSurveyDialog } from './buildSupportSurveyDialog';

const CHAT_SURVEY = 'chat';

/**
 * A null state counts as being elsewhere, just like another route.
 */
const isSupportPage = (state: GlobalRouterState | null) => state?.route.name === RouteNames.SUPPORT;

/** Whoever asks for the support chat, a web page perhaps, gets to the support page; afterwards we ask how it was. */
export function useSalesforceSupportListeners() {
  const { router, store } = useDependencies();
  useEffect(() => {
    // Arrival has to be seen before departure: without `skipWhile`, a state from before the
    // navigation would already pass for leaving. A new request makes `switchMap` drop a wait that
    // is still running, so the earlier one can't bring up a survey of its own.
    const endedChats = supportChatRequests$.pipe(
      tap(() => {
        store.dispatch(supportActions.setIsSupportChatOpen(true));
        router.router.navigate(RouteNames.SUPPORT);
      }),
      switchMap(() =>
        globalRouterState$.pipe(
          skipWhile((state) => !isSupportPage(state)),
          first((state) => !isSupportPage(state)),
        ),
      ),
    );
    const subscription = endedChats.subscribe(() => {
      store.dispatch(supportActions.setIsSupportChatOpen(false));
      store.dispatch(buildSupportSurveyDialog(CHAT_SURVEY));
    });
    // This ends a running wait too, so no survey follows once the component is gone.
    return () => subscription.unsubscribe();
  }, [router, store]);
}
