import { useState } from 'react';
import { prepareLayoutTransition } from '#/design-system/sportsbook/motion/prepareLayoutTransition';
import type { BuilderCard, BuilderSubCard, ExperienceMeta } from '#/services/betBuilder/experienceDocuments';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logLineControlsExpandedThunk } from '../../analytics/cardEvents';
import { CardType, SubCardType } from '../../model/cards/cardTypes';
import { PlayerHeadshot } from '../players/PlayerHeadshot';
import { getPlayerIdOf, getPlayerMeta } from '../players/playerMeta';
import { DynamicLinesSubCard } from './DynamicLinesSubCard';
import { SimpleSubCard } from './SimpleSubCard';

/** For another player or period the line's editor starts anew. */
function getDynamicLineKey(subCardId: string, { selectedOptions }: BuilderCard): string {
  const { participants: [player] = [], periods: [period] = [] } = selectedOptions ?? {};
  return [subCardId, player?.id, period].join();
}

interface DynamicLinesSubCardsProps {
  subCards: readonly BuilderSubCard[];
  card: BuilderCard;
  eventId: string;
  meta: ExperienceMeta | undefined;
  isCardOptionsLoading: boolean;
  isCardOptionsErrored: boolean;
}

/** The bets of a card. At most one of them has its line's editor open, at first the uppermost. */
export function DynamicLinesSubCards({ subCards, eventId, ...card }: DynamicLinesSubCardsProps) {
  const dispatch = useStoreDispatch();
  const firstId = subCards[0]?.id;
  const [editor, setEditor] = useState({ firstId, openId: firstId });
  if (editor.firstId !== firstId) setEditor({ firstId, openId: firstId });

  function toggle({ id, type }: BuilderSubCard) {
    const isOpen = editor.openId === id;
    prepareLayoutTransition();
    setEditor({ firstId, openId: isOpen ? undefined : id });
    if (!isOpen) dispatch(logLineControlsExpandedThunk({ cardType: CardType.PlayerProps, subCardType: type }));
  }
  return subCards.map((subCard, index) => {
    const { id, type } = subCard;
    const { player, pictures } = getPlayerMeta(card.meta?.options.participants, getPlayerIdOf(id));
    const shared = {
      ...card,
      subCard,
      isLast: index === subCards.length - 1,
      picture: player && <PlayerHeadshot {...pictures} size="compact" />,
    };
    return type === SubCardType.Line ? (
      <DynamicLinesSubCard
        key={getDynamicLineKey(id, card.card)}
        {...shared}
        eventId={eventId}
        isEditingLine={id === editor.openId}
        toggleExpandLineEdit={() => toggle(subCard)}
      />
    ) : (
      <SimpleSubCard key={id} {...shared} />
    );
  });
}
