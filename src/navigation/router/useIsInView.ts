import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import { findPage } from '../routes/pageTable';
import { useRouterSelector } from './useRouterSelector';

/** A route that the screen below shines through. */
function isSeeThrough(name: string | undefined): boolean {
  if (name === undefined) return false;
  const options = findPage(name)?.options;
  const presentation = options && 'presentation' in options ? options.presentation : undefined;
  return name === RouteNames.NATIVE_MODAL || presentation === 'transparentModal';
}

/** True while the customer sees the screen: in front, or below a sheet or a dialog that has a route of its own. */
export function useIsInView(): boolean {
  const isFocused = useIsFocused();
  const isOverlaid = useRouterSelector((state) => isSeeThrough(state?.route.name));
  const [wasInView, setWasInView] = useState(isFocused);
  const isInView = isFocused || (wasInView && isOverlaid);
  if (isInView !== wasInView) setWasInView(isInView);
  return isInView;
}
