import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '../router/useNavigation';

/** Sends the customer to the route at once, in place of the screen that must not show. */
export function Redirect({ route }: { route: string }) {
  const { navigate } = useNavigation();
  const leave = useEffectEvent(() => navigate(route, {}, { replace: true }));
  useEffect(() => leave(), [route]);
  return null;
}
