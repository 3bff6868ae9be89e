/*
 * Picks a row for each leg by its variant; a leg without a variant is drawn as a plain selection.
 */
import { ExpandedLegItem } from './ExpandedLegItem';
import { HeaderLegItem } from './HeaderLegItem';
import { ExpandedLegItemVariant, type Leg } from './leg';

/** All legs of a bet with everything about them. */
export const ExpandedLegsList = ({ legs }: { legs: readonly Leg[] }) =>
  legs.map((leg, index) => {
    // Headers count as rows too: of three, index 0 is first and index 2 is last.
    const place = { isFirst: index === 0, isLast: index === legs.length - 1 };
    if (leg.variant !== ExpandedLegItemVariant.HEADER) return <ExpandedLegItem key={leg.key} leg={leg} {...place} />;
    const { icon, eventName = '', eventDate, odds, onPressLink } = leg;
    return <HeaderLegItem key={leg.key} {...{ icon, eventName, eventDate, odds, onPressLink }} {...place} />;
  });
