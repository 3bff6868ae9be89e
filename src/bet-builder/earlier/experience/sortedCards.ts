import type { GraphCard, GraphCardGroup, GraphExperience } from '#/services/betBuilder/graphExperience';

export type CardOrGroup = GraphCard | GraphCardGroup;

export const isCardGroup = (item: CardOrGroup): item is GraphCardGroup => !('type' in item);

export const getSortedCards = <Item extends CardOrGroup>(items: readonly Item[]): Item[] =>
  items.toSorted((one, other) => one.displayOrder - other.displayOrder);

/** All that stands on the page, from top to bottom. */
export const getSortedCardsAndCardGroups = ({ cardGroups = [], cards = [] }: GraphExperience['content']) =>
  getSortedCards<CardOrGroup>([...cardGroups, ...cards]);

/** The card of that id: in the group, if there is one named, else on the page itself. */
export const findCardOrCardGroupCard = (
  { cardGroups, cards }: GraphExperience['content'],
  cardId: string | undefined,
  cardGroupId?: string,
): GraphCard | undefined =>
  (cardGroupId ? cardGroups?.find(({ id }) => id === cardGroupId)?.cards : cards)?.find(({ id }) => id === cardId);
