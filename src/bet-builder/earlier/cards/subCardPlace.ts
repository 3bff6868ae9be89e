/*
 * Describes what a part that draws one bet of a card is given, and builds the key of that bet.
 * `listCardKeys` makes its keys from the same three ids, so the two must change together.
 */
import type { ExperienceMeta } from '#/services/betBuilder/experienceDocuments';
import type { GraphCard, GraphSubCard } from '#/services/betBuilder/graphExperience';
import { buildCardKey } from '../../model/cards/cardKeys';

export interface GraphSubCardProps {
  subCard: GraphSubCard;
  /** The card that it is a part of. */
  card: GraphCard;
  cardGroupId?: string;
  meta: ExperienceMeta;
  /** In words. */
  period: string;
  isLast: boolean;
}

type Place = Pick<GraphSubCardProps, 'subCard' | 'card' | 'cardGroupId'>;

export const getSubCardKey = ({ subCard, card, cardGroupId }: Place) =>
  buildCardKey({ cardId: card.id, cardGroupId, subCardId: subCard.id });
