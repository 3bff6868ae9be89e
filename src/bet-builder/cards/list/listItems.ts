import type { BuilderCard, Experience } from '#/services/betBuilder/experienceDocuments';

type Content = NonNullable<Experience['content']>;
export type BuilderGroup = NonNullable<Content['groups']>[string];

export const isGroup = (item: BuilderCard | BuilderGroup): item is BuilderGroup => 'cards' in item;

/** In the order in which the service lays them out. A group without its first card has nothing to open with. */
export function getSortedCardsAndGroupsByDisplayOrder({ cards = {}, groups = {}, layout }: Content) {
  return (layout?.displayOrder ?? []).flatMap((id): (BuilderCard | BuilderGroup)[] => {
    const card = cards[id];
    if (card) return [card];
    const group = groups[id];
    return group && (group.cards[0] ?? '') in cards ? [group] : [];
  });
}

/** Of a group, its cards in their order. */
export const getCardsOfGroup = ({ cards = {} }: Content, group: BuilderGroup): BuilderCard[] =>
  group.cards.flatMap((id) => cards[id] ?? []);

/** As they stand on the page. Those that have left it follow: one may still be open on a screen of its own. */
export const getSortedCardsByDisplayOrder = (content: Content): BuilderCard[] => {
  const shown = getSortedCardsAndGroupsByDisplayOrder(content).flatMap((item) =>
    isGroup(item) ? getCardsOfGroup(content, item) : item,
  );
  return [...new Set([...shown, ...Object.values(content.cards ?? {})])];
};
