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

/** A card and its sub cards, each with the options that it starts with. */
function listInitialOptions(card: GraphCard, cardGroupId?: string): [string, SelectedCardOptions][] {
  const place = { cardId: card.id, cardGroupId };
  return [
    [buildCardKey(place), getInitialOptions(card)],
    ...(card.subCards ?? []).map((subCard): [string, SelectedCardOptions] => [
      buildCardKey({ ...place, subCardId: subCard.id }),
      subCard.defaultOptions ?? {},
    ]),
  ];
}

/** What the customer has set stays; cards and groups that are new get their first options. */
export function addNewCards(
  { content: { cards = [], cardGroups = [] } }: GraphExperience,
  former: ExperienceState | undefined,
): ExperienceState {
  const initial = [
    ...cards.flatMap((card) => listInitialOptions(card)),
    ...cardGroups.flatMap((group) => (group.cards ?? []).flatMap((card) => listInitialOptions(card, group.id))),
  ];
  const groups = cardGroups.map(({ id, cards: ofGroup = [] }) => {
    const known = ofGroup.find((card) => card.id === former?.cardGroups[id]?.selectedPill);
    return [id, { selectedPill: (known ?? ofGroup[0])?.id }];
  });
  const hasNewCards = initial.some(([cardKey]) => !(cardKey in (former?.selectedOptions ?? {})));
  const status = former?.status ?? 'initial';
  return {
    status: hasNewCards && status === 'fetched_choices' ? 'new_choices_to_fetch' : status,
    selectedOptions: { ...Object.fromEntries(initial), ...former?.selectedOptions },
    choicesForCard: former?.choicesForCard ?? {},
    cardGroups: Object.fromEntries(groups),
  };
}
