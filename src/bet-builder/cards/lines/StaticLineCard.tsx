import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logLineUpdatedThunk } from '../../analytics/cardEvents';
import type { BuilderCardProps } from '../cardProps';
import { SubCardLegs } from '../choice/SubCardLegs';
import { ExpandButton } from '../expansion/ExpandButton';
import { getShownSubCards } from '../expansion/getShownSubCards';
import { useExpandCard } from '../expansion/useExpandCard';
import { CardWithPeriod } from '../frame/CardWithPeriod';
import { getPlayerIdOf, getPlayerMeta } from '../players/playerMeta';
import { PlayerSubCard } from '../players/PlayerSubCard';
import { useCardOptions } from '../useCardOptions';
import { type LineChangeMethod, LineSlider } from './LineSlider';
import { canMoveLine } from './lineValues';
import { getPeriodOf, getSubCardDescriptions } from './subCardDescriptions';

/** Several players, all measured against one line. */
export function StaticLineCard(props: BuilderCardProps) {
  const { card, eventId, meta, renderType } = props;
  const { type, title = '', selectedOptions: { lines } = {} } = card;
  const dispatch = useStoreDispatch();
  const { changeOptions, ...state } = useCardOptions(card, eventId);
  const expand = useExpandCard(props);
  const subCards = getShownSubCards(card, renderType);

  function changeLine(value: number, method: LineChangeMethod) {
    changeOptions({ lines: { ...lines, value } });
    const update = { method, previousLine: lines?.value, newLine: value, min: lines?.min, max: lines?.max };
    dispatch(logLineUpdatedThunk({ cardType: type, templateName: title, ...update }));
  }
  return (
    <CardWithPeriod
      card={card}
      meta={meta}
      renderType={renderType}
      isErrored={state.isCardOptionsErrored}
      // Each part of the game has a line of its own, which comes with the answer.
      onSelectPeriod={(periodId) => changeOptions({ periods: [periodId], lines: undefined })}
    >
      {renderType !== 'modal' && canMoveLine(lines) && (
        <LineSlider line={lines} templateName={title} period={getPeriodOf(card, meta)} onChange={changeLine} />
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
            cardDescription={getSubCardDescriptions(subCard, card, meta, lines?.value)}
          />
        </PlayerSubCard>
      ))}
      <ExpandButton subCardCount={card.subCardDisplayOrder?.length ?? 0} renderType={renderType} onExpand={expand} />
    </CardWithPeriod>
  );
}
