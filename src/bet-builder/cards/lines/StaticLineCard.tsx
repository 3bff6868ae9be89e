/*
 * Renders a card in which one slider sets the line for all the players listed below it. A new line
 * goes through changeOptions as a change of the card's options, and the loading and error state
 * from useCardOptions flows back to the frame and to the choices of each player. The list holds
 * what getShownSubCards picks for the render type, and the button at the end gets the handler from
 * useExpandCard.
 */
import type { BuilderCardProps } from '../cardProps';
import { SubCardLegs } from '../choice/SubCardLegs';
import { ExpandButton } from '../expansion/ExpandButton';
import { getShownSubCards } from '../expansion/getShownSubCards';
import { useExpandCard } from '../expansion/useExpandCard';
import { CardWithPeriod } from '../frame/CardWithPeriod';
import { getPlayerIdOf, getPlayerMeta } from '../players/playerMeta';
import { PlayerSubCard } from '../players/PlayerSubCard';
import { useCardOptions } from '../options/useCardOptions';
import { LineSlider } from './LineSlider';
import { canMoveLine } from './lineValues';
import { describeGoal, getPeriodOf } from './subCardDescriptions';
import { useLogLineChange } from './useLogLineChange';

/** Several players, all measured against one line. */
export function StaticLineCard(props: BuilderCardProps) {
  const { card, eventId, meta, renderType } = props;
  // A card without selected options has no lines; canMoveLine then refuses, and the players show
  // without a slider.
  const { type, title = '', selectedOptions: { lines } = {} } = card;
  const logLineChange = useLogLineChange(type, title, lines);
  // changeOptions is taken out so that the rest can be spread into the SubCardLegs of each player.
  // The slider's onChange spreads the old lines before the new value, which keeps min, max and
  // increment.
  const { changeOptions, ...state } = useCardOptions(card, eventId);
  const expand = useExpandCard(props);
  // The last row is judged by this list, whereas the expand button counts the card's whole display
  // order.
  const subCards = getShownSubCards(card, renderType);

  return (
    <CardWithPeriod {...props} isErrored={state.isCardOptionsErrored} changeOptions={changeOptions}>
      {renderType !== 'modal' && canMoveLine(lines) && (
        <LineSlider
          line={lines}
          templateName={title}
          period={getPeriodOf(card, meta)}
          onChange={(value) => changeOptions({ lines: { ...lines, value } })}
          logChange={logLineChange}
        />
      )}
      {subCards.map((subCard, index) => (
        <PlayerSubCard
          key={subCard.id}
          name={subCard.title ?? ''}
          pictures={getPlayerMeta(meta?.options.participants, getPlayerIdOf(subCard.id)).pictures}
          selectedLine={lines?.value}
          isLast={index === subCards.length - 1}
        >
          <SubCardLegs
            {...state}
            legs={subCard.legs}
            cardId={card.id}
            cardDescription={describeGoal(subCard.title ?? '', subCard.subTitle ?? '', getPeriodOf(card, meta))}
          />
        </PlayerSubCard>
      ))}
      <ExpandButton subCardCount={card.subCardDisplayOrder?.length ?? 0} renderType={renderType} onExpand={expand} />
    </CardWithPeriod>
  );
}
