import type { BuilderCard, BuilderSubCard, ExperienceMeta } from '#/services/betBuilder/experienceDocuments';
import { CardType } from '../../model/cards/cardTypes';
import { readTitle, replaceLine, type TitleWithLine } from '../frame/subCardTitles';

export const getPeriodOf = ({ selectedOptions }: BuilderCard, meta: ExperienceMeta | undefined): string =>
  meta?.options.periods[selectedOptions?.periods?.[0] ?? '']?.description ?? '';

/** Where all is about one player, a title says what is bet on: "25 or more points". Elsewhere it names the player. */
export const getTitleWithLine = (
  { title = '', selectedOptions }: BuilderSubCard,
  parentCard: BuilderCard,
): TitleWithLine | undefined =>
  parentCard.type === CardType.PlayerProps ? replaceLine(title, selectedOptions?.lines?.value) : undefined;

/** Whom and what a bet is about, for a screen reader that comes upon one of its choices. */
export function describeBet(about: readonly (string | undefined)[], period: string, line?: number): string {
  const player = about.filter(Boolean).join(', ');
  return line
    ? QVLocalisedString('obp.accessibility.playerPropSubCard.description.label', { player, line, period })
    : QVLocalisedString('obp.accessibility.playerPropSubCard.description.noLineLabel', { player, period });
}

/** Of a player who is measured against the same line as others: "25 or more points" is the goal. */
export const describeGoal = (player: string, goal: string, period: string): string =>
  QVLocalisedString('obp.accessibility.playerSubCard.description', { player, goal, period });

export function getSubCardDescriptions(
  subCard: BuilderSubCard,
  parentCard: BuilderCard,
  meta: ExperienceMeta | undefined,
): string {
  const { title, subTitle, selectedOptions } = subCard;
  const period = getPeriodOf(parentCard, meta);
  const titleWithLine = getTitleWithLine(subCard, parentCard);
  if (titleWithLine) {
    const player = meta?.options.participants.players[parentCard.selectedOptions?.participants?.[0]?.id ?? ''];
    return describeBet([player?.description, readTitle(titleWithLine)], period);
  }
  return describeBet([title, subTitle], period, selectedOptions?.lines?.value);
}
