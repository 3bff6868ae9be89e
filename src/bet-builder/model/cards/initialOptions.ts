import type { CardOptions, GraphCard, GraphExperience, StaticLine } from '#/services/betBuilder/graphExperience';
import type { ExperienceState, SelectedCardOptions } from './cardExperience';
import { buildCardKey } from './cardKeys';
import { CardType } from './cardTypes';

/** A fixed line moves by whole steps. */
export const sanitizeStaticLine = ({ period: _period, ...line }: StaticLine) => ({ ...line, increment: 1 });

function getInitialOptions(card: GraphCard): CardOptions {
  const options = card.defaultOptions ?? {};
  const [period] = options.periods ?? [];
  const line = card.type === CardType.StaticLine && card.staticLines?.find((one) => one.period === period);
  return line ? { ...options, lines: sanitizeStaticLine(line) } : options;
}

/** What a card says of all its sub cards, they must sell. */
const getSharedOptions = (type: string, { periods, players, lines }: SelectedCardOptions): SelectedCardOptions => ({
  ...(periods && { periods }),
  ...(players && type === CardType.PlayerProps && { players }),
  ...(lines && type === CardType.StaticLine && { lines }),
});

type OptionsByCard = Readonly<Record<string, SelectedCardOptions>>;

/** A card and its sub cards, each with the options that it starts with: a sub card may come when the card is known. */
function listInitialOptions(card: GraphCard, known: OptionsByCard, cardGroupId?: string) {
  const place = { cardId: card.id, cardGroupId };
  const cardKey = buildCardKey(place);
  const options = known[cardKey] ?? getInitialOptions(card);
  const shared = getSharedOptions(card.type, options);
  return [
    [cardKey, options] as const,
    ...(card.subCards ?? []).map(
      (subCard) =>
        [buildCardKey({ ...place, subCardId: subCard.id }), { ...subCard.defaultOptions, ...shared }] as const,
    ),
  ];
}

/** What the customer has set stays; cards and groups that are new get their first options. */
export function addNewCards(
  { content: { cards = [], cardGroups = [] } }: GraphExperience,
  former: ExperienceState | undefined,
): ExperienceState {
  const known = former?.selectedOptions ?? {};
  const initial = [
    ...cards.flatMap((card) => listInitialOptions(card, known)),
    ...cardGroups.flatMap((group) => (group.cards ?? []).flatMap((card) => listInitialOptions(card, known, group.id))),
  ];
  const groups = cardGroups.map(({ id, cards: ofGroup = [] }) => {
    const selected = ofGroup.find((card) => card.id === former?.cardGroups[id]?.selectedPill);
    return [id, { selectedPill: (selected ?? ofGroup[0])?.id }];
  });
  const hasNewCards = initial.some(([cardKey]) => !(cardKey in known));
  const status = former?.status ?? 'initial';
  return {
    status: hasNewCards && status === 'fetched_choices' ? 'new_choices_to_fetch' : status,
    selectedOptions: { ...Object.fromEntries(initial), ...known },
    choicesForCard: former?.choicesForCard ?? {},
    cardGroups: Object.fromEntries(groups),
  };
}
