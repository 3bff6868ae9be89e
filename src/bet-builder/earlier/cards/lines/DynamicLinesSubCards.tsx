import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import type { GraphSubCard } from '#/services/betBuilder/graphExperience';
import { CardFullError } from '../../../cards/frame/CardFullError';
import { useLineEditor } from '../../../cards/lines/useLineEditor';
import type { GraphSubCardProps } from '../subCardPlace';
import { DynamicLinesSubCard } from './DynamicLinesSubCard';

interface DynamicLinesSubCardsProps extends Pick<GraphSubCardProps, 'card' | 'cardGroupId' | 'meta' | 'period'> {
  subCards: readonly GraphSubCard[];
  /** Of a card about one player. */
  playerId?: string;
}

/** The bets of a card, each with a line that can be moved. */
export function DynamicLinesSubCards({ subCards, playerId, ...shared }: DynamicLinesSubCardsProps) {
  const [first] = subCards;
  const { openId, toggle } = useLineEditor(first?.id);
  // For another player or part of the game the uppermost is opened, as by a press.
  useWhenOpened([playerId, shared.period].join(), () => {
    if (first && first.id !== openId) toggle(first.id, first.subType);
  });
  if (subCards.length === 0) return <CardFullError />;
  return subCards.map((subCard, index) => (
    <DynamicLinesSubCard
      key={[subCard.id, playerId].join()}
      {...shared}
      subCard={subCard}
      isLast={index === subCards.length - 1}
      isEditingLine={subCard.id === openId}
      toggleExpandLineEdit={() => toggle(subCard.id, subCard.subType)}
    />
  ));
}
