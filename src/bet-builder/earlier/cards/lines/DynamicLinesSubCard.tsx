/*
 * Draws one bet with its line editor and its choices. The stored options of the sub card give the
 * line and the player, from which the title and the spoken description are built. Moving the line
 * goes through changeOptions, and the store's answer comes back as a new line. Whether the editor
 * is open is decided by the parent.
 */
import { useState } from 'react';
import { fillLinePlace, hasLinePlace, readTitle } from '../../../cards/frame/subCardTitles';
import { LineSubCard } from '../../../cards/lines/LineSubCard';
import { describeBet } from '../../../cards/lines/subCardDescriptions';
import { useLogLineChange } from '../../../cards/lines/useLogLineChange';
import { PlayerHeadshot } from '../../../cards/players/PlayerHeadshot';
import { getPlayerMeta } from '../../../cards/players/playerMeta';
import type { SelectedCardOptions } from '../../../model/cards/cardExperience';
import { CardType } from '../../../model/cards/cardTypes';
import { SubCardLegs } from '../choice/SubCardLegs';
import { useCardOptions } from '../options/useCardOptions';
import { getSubCardKey, type GraphSubCardProps } from '../subCardPlace';

/** While a new line's choices are on their way the store has only its value: the editor keeps the range that it had. */
function useLineWithRange(line: SelectedCardOptions['lines']) {
  // Holds the last line that came with a maximum, starting with whatever the first render has.
  const [range, setRange] = useState(line);
  // Setting state while rendering makes React render again at once, before the children see the
  // old range. The comparison by identity ends this after one round, so the store must keep
  // returning the same object while the line is unchanged.
  if (line?.max !== undefined && line !== range) setRange(line);
  // The order of the spreads matters: fields of the current line win over the remembered ones.
  // With a remembered value of 20.5 and max of 40.5, a line holding only the value 25.5 gives 25.5
  // with max 40.5. Without a line the result stays empty, even if a range is remembered.
  return line && { ...range, ...line };
}

interface DynamicLinesSubCardProps extends GraphSubCardProps {
  isEditingLine: boolean;
  toggleExpandLineEdit(): void;
}

/** Another line has choices of this sub card alone made anew. */
export function DynamicLinesSubCard({ isEditingLine, toggleExpandLineEdit, ...props }: DynamicLinesSubCardProps) {
  const { subCard, card, cardGroupId, meta, period, isLast } = props;
  const { title = '' } = subCard;
  const cardKey = getSubCardKey(props);
  // The type is the parent card's, but the card and key are the sub card's own, so static lines
  // are looked for on the sub card and a change is stored under its key.
  const { selectedOptions, changeOptions } = useCardOptions({
    cardType: card.type,
    card: subCard,
    cardKey,
    cardGroupId,
  });
  const line = useLineWithRange(selectedOptions?.lines);
  const logLineChange = useLogLineChange(card.type, title, line);
  const { player, pictures } = getPlayerMeta(meta.options.participants, selectedOptions?.players?.[0]);
  // Decides two things: such a card names the player in the description, and its rows have no
  // headshot.
  const isAboutOnePlayer = card.type === CardType.PlayerProps;
  // Stays undefined for a title without a place for the line, which also selects the other form of
  // description below.
  const titleWithLine = hasLinePlace(title) ? fillLinePlace(title, line?.value) : undefined;
  // A filled title already contains the number, so the line isn't passed a second time. Otherwise
  // it goes in as a separate argument, after the player and title, or after the title and the
  // card's title.
  const description = titleWithLine
    ? describeBet([player?.description, readTitle(titleWithLine)], period)
    : describeBet(isAboutOnePlayer ? [player?.description, title] : [title, card.title], period, line?.value);

  return (
    <LineSubCard
      title={title}
      titleWithLine={titleWithLine}
      picture={player && !isAboutOnePlayer ? <PlayerHeadshot {...pictures} size="compact" /> : undefined}
      line={line}
      description={description}
      period={period}
      isLast={isLast}
      isEditingLine={isEditingLine}
      toggleExpandLineEdit={toggleExpandLineEdit}
      onLineChange={(value) => changeOptions({ type: 'lines', newValue: value })}
      logLineChange={logLineChange}
    >
      <SubCardLegs subCard={subCard} card={card} cardGroupId={cardGroupId} cardDescription={description} />
    </LineSubCard>
  );
}
