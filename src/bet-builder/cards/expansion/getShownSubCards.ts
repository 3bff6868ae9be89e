import type { BuilderCard, BuilderSubCard } from '#/services/betBuilder/experienceDocuments';
import { SUBCARD_LIMIT } from '../../model/cards/cardSizes';

/** The first few; on a screen of its own the card shows all. */
export function getShownSubCards({ subCards = {}, subCardDisplayOrder = [] }: BuilderCard, renderType?: string) {
  const ids = renderType === 'modal' ? subCardDisplayOrder : subCardDisplayOrder.slice(0, SUBCARD_LIMIT);
  return ids.flatMap((id): BuilderSubCard[] => {
    const subCard = subCards[id];
    return subCard ? [subCard] : [];
  });
}
