import { useEffect } from 'react';
import { brazeContentCards } from '#/shell/vendors/contentCards';
import type { InboxContentCard } from '../source/contentCards';

/** The vendor counts that the customer would have seen a card here; it shows none. */
export function ControlCard({ card }: { card: InboxContentCard }) {
  useEffect(() => {
    if (!card.viewed) brazeContentCards()?.logContentCardImpression([card]);
    // Once in each showing, whatever the vendor says of the card after that.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, [card.id]);
  return null;
}
