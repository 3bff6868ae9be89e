import type { BuilderCard, ExperienceMeta } from '#/services/betBuilder/experienceDocuments';
import type { GraphCard, GraphExperience } from '#/services/betBuilder/graphExperience';
import { useStateSelector } from '#/store/useStateSelector';
import type { SelectedCardOptions } from '../../../model/cards/cardExperience';
import { getSelectedOptionsForCard } from '../../../model/selectors/cardSelectors';
import { useExperienceContext } from '../../experience/ExperienceContext';
import { type GraphCardProps, getCardKey } from '../cardPlace';

function toMeta({ players, teams }: GraphExperience['optionsDescriptions']): ExperienceMeta {
  const described = <From extends { id: string; description?: string }, To>(
    byId: Readonly<Record<string, From>>,
    describe: (from: From) => To,
  ) =>
    Object.fromEntries(
      Object.entries(byId).map(([id, from]) => [id, { id, description: from.description ?? '', ...describe(from) }]),
    );
  return {
    options: {
      periods: {},
      participants: {
        players: described(players, ({ teamId = '', assets }) => ({ teamId, headshot: assets?.headshot })),
        teams: described(teams, ({ abbr = '', assets }) => ({ abbr, logo: assets?.teamLogo })),
      },
    },
  };
}

const toParticipants = (ids: readonly string[] = []) => ids.map((id) => ({ id, type: 'PLAYER' as const }));

function toView({ id, type, title, options }: GraphCard, { players = [] }: SelectedCardOptions): BuilderCard {
  const [first, second] = players.map((playerId) => toParticipants([playerId]));
  const selectedOptions = { participants: first, participantsVersus: second };
  return { id, type, title, availableOptions: { participants: toParticipants(options?.players) }, selectedOptions };
}

/**
 * A card and its players in the form of the content service, for the parts that both kinds of cards are drawn with.
 * Nothing while it isn't known which part of the game the card is about. What is bet on may differ from row to row or
 * column to column: such a card has no template of its own.
 */
export function useCardView(props: GraphCardProps) {
  const { optionsDescriptions } = useExperienceContext().experience;
  const selected = useStateSelector((state) => getSelectedOptionsForCard(state, getCardKey(props)));
  const period = optionsDescriptions.periods[selected?.periods?.[0] ?? '']?.description;
  const template = optionsDescriptions.templates[selected?.templates?.[0] ?? ''];
  if (!selected || !period) return undefined;
  return { selected, period, template, card: toView(props.card, selected), meta: toMeta(optionsDescriptions) };
}
