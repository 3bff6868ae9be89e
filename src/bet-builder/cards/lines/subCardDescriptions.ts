import type { BuilderCard, BuilderSubCard, ExperienceMeta } from '#/services/betBuilder/experienceDocuments';
import { CardType } from '../../model/cards/cardTypes';

export const getPeriodOf = ({ selectedOptions }: BuilderCard, meta: ExperienceMeta | undefined): string =>
  meta?.options.periods[selectedOptions?.periods?.[0] ?? '']?.description ?? '';

/** Whom and what a sub card is about, for a screen reader that comes upon one of its choices. */
export function getSubCardDescriptions(
  { title, subTitle }: BuilderSubCard,
  parentCard: BuilderCard,
  meta: ExperienceMeta | undefined,
  line?: number,
): string {
  const { type, selectedOptions } = parentCard;
  const playerId = type === CardType.PlayerProps ? selectedOptions?.participants?.[0]?.id : undefined;
  const player = meta?.options.participants.players[playerId ?? '']?.description;
  const about = { player: [player, title, subTitle].filter(Boolean).join(', '), period: getPeriodOf(parentCard, meta) };
  return line
    ? QVLocalisedString('obp.accessibility.playerPropSubCard.description.label', { ...about, line })
    : QVLocalisedString('obp.accessibility.playerPropSubCard.description.noLineLabel', about);
}
