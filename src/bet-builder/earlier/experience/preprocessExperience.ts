/*
 * Turns an experience from the form it is sent in to the one the cards use. Lists of descriptions
 * become records by id, and these must be ready first, because filling a card's template looks up
 * each player's name in them. The same filling is done for cards in groups and for those on the
 * page. What came in is copied where it changes, not written to.
 */
import type {
  GraphCard,
  GraphCardGroup,
  GraphExperience,
  GraphExperienceOnWire,
  GraphSubCard,
} from '#/services/betBuilder/graphExperience';

type Descriptions = GraphExperience['optionsDescriptions'];
type PlayersById = Pick<Descriptions, 'players'>;

/**
 * A missing list gives an empty record, and of two entries with one id the later wins.
 */
const byId = <Described extends { id: string }>(list: readonly Described[] = []): Record<string, Described> =>
  Object.fromEntries(list.map((described) => [described.id, { ...described }]));

export const getTransformedOptionsDescriptions = ({
  teams,
  players,
  periods,
  templates,
}: NonNullable<GraphExperienceOnWire['optionsDescriptions']>): Descriptions => ({
  teams: byId(teams),
  players: byId(players),
  periods: byId(periods),
  templates: byId(templates),
});

/** One sub card for each player whose name is known. */
function fillTemplate({ id: cardId, options }: GraphCard, template: GraphSubCard, { players }: PlayersById) {
  // The index counts every listed player, known or not: for p1, an unknown one and p2, the display
  // orders are 1 and 3. The listed order holds, with gaps.
  return (options?.players ?? []).flatMap((playerId, index): GraphSubCard[] => {
    const player = players[playerId];
    if (!player) return [];
    const ofPlayer = { players: [playerId] };
    // On card 'line' the id '${CARD_ID}-${PLAYER_ID}' becomes 'line-p1' for player p1. The
    // replacements are functions because a plain string would have sequences such as $& read as
    // patterns. Only the first of each placeholder is replaced.
    return [
      {
        ...template,
        id: template.id.replace('${PLAYER_ID}', () => playerId).replace('${CARD_ID}', () => cardId),
        title: player.description,
        displayOrder: index + 1,
        options: { ...template.options, ...ofPlayer },
        defaultOptions: { ...template.defaultOptions, ...ofPlayer },
      },
    ];
  });
}

export const getTemplatedCards = (cards: readonly GraphCard[] | undefined, descriptions: PlayersById) =>
  cards?.map((card): GraphCard => {
    if (!card.subCardsTemplate) return card;
    const subCards = fillTemplate(card, card.subCardsTemplate, descriptions);
    // The filled rows take the place of any sub cards the card came with. When no player is known
    // the field is undefined, not an empty list.
    return { ...card, subCards: subCards.length > 0 ? subCards : undefined };
  });

/**
 * A group without cards is passed on as the same object.
 */
export const getParsedCardGroups = (cardGroups: readonly GraphCardGroup[] | undefined, descriptions: PlayersById) =>
  cardGroups?.map((group) => (group.cards ? { ...group, cards: getTemplatedCards(group.cards, descriptions) } : group));

/** Names what the cards refer to by its id, and gives each player their sub card. */
export function preprocessExperience(experience: GraphExperienceOnWire): GraphExperience | undefined {
  const { optionsDescriptions, content } = experience;
  // Cards can't be named without descriptions, so if either part is missing there is no experience
  // to give.
  if (!optionsDescriptions || !content) return undefined;
  const descriptions = getTransformedOptionsDescriptions(optionsDescriptions);
  return {
    ...experience,
    optionsDescriptions: descriptions,
    content: {
      cardGroups: getParsedCardGroups(content.cardGroups, descriptions),
      cards: getTemplatedCards(content.cards, descriptions),
    },
  };
}
