import type { ComponentType } from 'react';
import type { GraphCard } from '#/services/betBuilder/graphExperience';
import { buildCardKey } from '../../model/cards/cardKeys';

/** What each card of the earlier kind gets. All else is read from the experience around it and from the store. */
export interface GraphCardProps {
  card: GraphCard;
  /** Where it is one of a group. */
  cardGroupId?: string;
  /** "cardGroup": below the group's own title and pills. */
  renderType?: 'card' | 'cardGroup' | 'modal';
}

export type GraphCardView = ComponentType<GraphCardProps>;

export const getCardKey = ({ card, cardGroupId }: GraphCardProps) => buildCardKey({ cardId: card.id, cardGroupId });
