import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { supportChatRequests$ } from '#/navigation/urls/supportChat';

/** Whoever asks for the support chat, a web page perhaps, gets to the support page. */
export function useSalesforceSupportListeners() {
  const { router } = useDependencies();
  useEffect(() => {
    const subscription = supportChatRequests$.subscribe(() => router.router.navigate(RouteNames.SUPPORT));
    return () => subscription.unsubscribe();
  }, [router]);
}
