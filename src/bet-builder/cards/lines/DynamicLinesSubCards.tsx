/*
 * Turns a card's bets into rows, in the order in which they come. A bet of type SubCardType.Line
 * becomes a DynamicLinesSubCard, and any other becomes a SimpleSubCard, which has no line editor.
 * useLineEditor holds the id of the one open editor for the whole list, so opening a row closes
 * the one before. The card's player and period go into the keys of the line rows.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { BuilderCard, BuilderSubCard, ExperienceMeta } from '#/services/betBuilder/experienceDocuments';
import { SubCardType } from '../../model/cards/cardTypes';
import { SubCardLegs } from '../choice/SubCardLegs';
import { SubCardRow } from '../frame/SubCardRow';
import { replaceLine } from '../frame/subCardTitles';
import { SubCardTitleWithLine } from '../frame/SubCardTitleWithLine';
import { PlayerHeadshot } from '../players/PlayerHeadshot';
import { getPlayerIdOf, getPlayerMeta } from '../players/playerMeta';
import { DynamicLinesSubCard } from './DynamicLinesSubCard';
import { getSubCardDescriptions, getTitleWithLine } from './subCardDescriptions';
import type { SubCardProps } from './subCardProps';
import { useLineEditor } from './useLineEditor';

/** A bet whose line, if it has one, stays as it is. */
const SimpleSubCard = ({ subCard, card, meta, picture, isLast, ...state }: SubCardProps) => (
  <SubCardRow
    picture={picture}
    title={
      // Each of its choices says it, too.
      <Column aria-hidden>
        <SubCardTitleWithLine title={getTitleWithLine(subCard, card) ?? replaceLine(subCard.title ?? '', undefined)} />
      </Column>
    }
    isLast={isLast}
  >
    <SubCardLegs
      {...state}
      legs={subCard.legs}
      cardId={card.id}
      cardDescription={getSubCardDescriptions(subCard, card, meta)}
    />
  </SubCardRow>
);

interface DynamicLinesSubCardsProps {
  subCards: readonly BuilderSubCard[];
  card: BuilderCard;
  eventId: string;
  meta: ExperienceMeta | undefined;
  isCardOptionsLoading: boolean;
  isCardOptionsErrored: boolean;
}

/** The bets of a card, some with a line that can be moved. */
export function DynamicLinesSubCards({ subCards, eventId, ...shared }: DynamicLinesSubCardsProps) {
  // Just the first chosen player and the first period count here. Missing options or empty lists
  // leave both undefined, which join() turns into empty places in the key.
  const { participants: [player] = [], periods: [period] = [] } = shared.card.selectedOptions ?? {};
  const subject = [player?.id, period];
  const firstId = subCards[0]?.id;
  // The first id is both the row that starts open and the reset key: when another bet comes to the
  // top, the earlier choice is dropped and that bet counts as open.
  const { openId, toggle } = useLineEditor(firstId, firstId);
  return subCards.map((subCard, index) => {
    const { id, type } = subCard;
    // The picture goes by the row's own id, not by the player chosen for the card.
    const { player: ofRow, pictures } = getPlayerMeta(shared.meta?.options.participants, getPlayerIdOf(id));
    const props = {
      ...shared,
      subCard,
      isLast: index === subCards.length - 1,
      picture: ofRow && <PlayerHeadshot {...pictures} size="compact" />,
    };
    return type === SubCardType.Line ? (
      <DynamicLinesSubCard
        // What was typed for another player or period is gone.
        key={[id, ...subject].join()}
        {...props}
        eventId={eventId}
        isEditingLine={id === openId}
        toggleExpandLineEdit={() => toggle(id, type)}
      />
    ) : (
      <SimpleSubCard key={id} {...props} />
    );
  });
}
