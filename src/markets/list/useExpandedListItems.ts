import { useState } from 'react';
import { isWeb } from '#/config/platform/platformChecks';

type ExpandedStates = Readonly<Record<string, boolean>>;

const prerenderers = [
  'sportsbook-rendertron',
  'rendertron-mobile',
  'Mozilla/5.0 (Linux; Android 8.0.0; Pixel 2 XL Build/OPD1.170816.004) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/68.0.3440.75 Mobile Safari/537.36',
];
/** Search engines see the page as it comes. */
const isPrerendering = () => isWeb && prerenderers.includes(globalThis.navigator?.userAgent ?? '');

/** The coupon that a row belongs to: its id begins with the coupon group's, which has five parts. */
export const couponExpasionIdResolver = (id: string) => id.split('-').slice(0, 5).join('-');

const identity = (id: string) => id;

/** Which headers of a page are open. What the customer has opened or closed outlives a refresh of the page. */
export function useExpandedListItems(initialStates: ExpandedStates | undefined, resolveId = identity) {
  const [expandedListItems, setExpandedListItems] = useState<ExpandedStates>(initialStates ?? {});
  const [seen, setSeen] = useState(initialStates);
  if (initialStates !== seen) {
    setSeen(initialStates);
    setExpandedListItems((states) => ({ ...initialStates, ...states }));
  }
  return {
    expandedListItems,
    toggleHeaderIdExpansion: (id: string) =>
      setExpandedListItems((states) => ({ ...states, [id]: id in states && !states[id] })),
    isHeaderIdExpanded: (id: string, defaultExpanded = true) =>
      isPrerendering() ? defaultExpanded : (expandedListItems[resolveId(id)] ?? defaultExpanded),
  };
}
