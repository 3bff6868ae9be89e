import { Fragment, type ReactNode, useDeferredValue, useEffect, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { RouteNames } from '#/config/routes/routeNames';
import { Owner } from '#/config/session/owner';
import { getUserId, isCustomerAwaited, isLoggedOut } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { ScreenEmptyState } from '../emptyStates/ScreenEmptyState';
import { firstUsers } from '../router/firstUsers';
import { findPage } from '../routes/pageTable';
import { ScreenLoading } from './ScreenLoading';

/** The customer who uses a screen, and how many have used it before. Who logs in again is the same one. */
function useUser(routeKey: string) {
  const userId = useStateSelector(getUserId);
  const [user, setUser] = useState(() => ({ userId: firstUsers.get(routeKey) ?? userId, formerUsers: 0 }));
  useEffect(() => {
    if (userId !== undefined && !firstUsers.has(routeKey)) firstUsers.set(routeKey, userId);
  }, [routeKey, userId]);
  if (userId !== undefined && userId !== user.userId) {
    setUser({ userId, formerUsers: user.userId === undefined ? 0 : user.formerUsers + 1 });
  }
  const isKnown = userId !== undefined;
  const [wasKnown, setWasKnown] = useState(isKnown);
  if (isKnown && !wasKnown) setWasKnown(true);
  return { ...user, isKnown, wasKnown };
}

interface OwnedScreenProps {
  route: { key: string; name: string };
  children: ReactNode;
}

/**
 * What a screen remembers ends with its customer: for the next one it starts anew. One that was opened with what is a
 * customer's own closes, as its page's `owner` says.
 */
export function OwnedScreen({ route, children }: OwnedScreenProps) {
  const { router } = useDependencies();
  const { owner, path } = findPage(route.name) ?? {};
  const { userId, formerUsers, isKnown, wasKnown } = useUser(route.key);
  const hasNobody = useStateSelector((state) => isLoggedOut(state) && !isCustomerAwaited(state));
  const isOthers = owner !== undefined && formerUsers > 0;
  // What a screen has said of its header is forgotten after it has gone: by then the next one mustn't have said its own.
  const isLeaving = useDeferredValue(formerUsers) !== formerUsers;
  const lacksSession = owner === Owner.SESSION && hasNobody;
  // A link, or the browser's history, has brought somebody here who isn't logged in.
  const mustLogIn = lacksSession && !wasKnown && path !== undefined;
  const mustClose = isOthers || (lacksSession && !mustLogIn);

  useWhenOpened(mustLogIn || undefined, () => router.router.navigate(RouteNames.LOGIN));

  // Another screen may lie on top by now: that one stays.
  useEffect(() => {
    // The navigators around a screen that has just been drawn are there a moment later.
    if (mustClose) queueMicrotask(() => router.closeScreen(route.key));
  }, [mustClose, router, route.key]);

  if (isOthers || isLeaving) return null;
  if (mustLogIn) {
    return (
      <ScreenEmptyState
        titleCopy="account.emptyState.title"
        subtitleCopy="account.emptyState.subtitle"
        buttonCopy="account.emptyState.button"
        buttonRouteName={RouteNames.LOGIN}
      />
    );
  }
  // Somebody has logged in, and it isn't known yet whether it is the one whose page this is.
  if (owner && userId !== undefined && !isKnown && !hasNobody) return <ScreenLoading />;
  return <Fragment key={formerUsers}>{children}</Fragment>;
}
