// Ids of cells are made of tab ids, places and record ids only: a cell keeps its id from one document to the next.

type Id = string | number;

const joinIds = (...ids: readonly Id[]) => ids.join('-');

/** One card at one place of one tab. */
export const createCardGroupId = (pillId: Id, cardIndex: number, cardId: Id) => joinIds(pillId, cardIndex, cardId);
export const createCouponGroupId = (cardGroupId: Id, couponIndex: number, couponId: Id) =>
  joinIds(cardGroupId, couponIndex, couponId);

export function getIdsFromCardGroupId(cardGroupId: string) {
  const [pillId = '', cardIndex, cardId = '', ...more] = cardGroupId.split('-');
  if (!cardId || more.length > 0) return { pillId: '', cardIndex: -1, cardId: '' };
  return { pillId, cardIndex: Number(cardIndex), cardId };
}
