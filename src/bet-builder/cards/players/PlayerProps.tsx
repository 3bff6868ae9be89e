import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { BuilderCardProps } from '../cardProps';
import { ExpandButton } from '../expansion/ExpandButton';
import { getShownSubCards } from '../expansion/getShownSubCards';
import { useExpandCard } from '../expansion/useExpandCard';
import { CardWithPeriod } from '../frame/CardWithPeriod';
import { DynamicLinesSubCards } from '../lines/DynamicLinesSubCards';
import { useCardOptions } from '../options/useCardOptions';
import { getPlayerMeta } from './playerMeta';
import { selectPlayer } from './playerOptions';
import { SwappablePlayer } from './SwappablePlayer';

/** All that can be bet on one player. */
export function PlayerProps(props: BuilderCardProps) {
  const { card, eventId, meta, renderType } = props;
  const { changeOptions, ...state } = useCardOptions(card, eventId);
  const expand = useExpandCard(props);
  const playerId = card.selectedOptions?.participants?.[0]?.id;
  const { player, team } = getPlayerMeta(meta?.options.participants, playerId);
  return (
    <CardWithPeriod
      card={card}
      meta={meta}
      renderType={renderType}
      isErrored={state.isCardOptionsErrored}
      onSelectPeriod={(periodId) => changeOptions({ periods: [periodId] })}
    >
      <Column alignChildren="center" marginBottom="base">
        <SwappablePlayer
          card={card}
          meta={meta}
          playerId={playerId}
          onSelect={(newId) => changeOptions(selectPlayer('participants', newId))}
        />
        <Text fontVariation="bold" marginTop="smallest">
          {player?.description ?? QVLocalisedString('obp.selectAPlayer')}
        </Text>
        {team ? (
          <Text fontSize="smallcopy" color="subCopy">
            {team.description}
          </Text>
        ) : null}
      </Column>
      <DynamicLinesSubCards
        {...state}
        subCards={getShownSubCards(card, renderType)}
        card={card}
        eventId={eventId}
        meta={meta}
      />
      <ExpandButton subCardCount={card.subCardDisplayOrder?.length ?? 0} renderType={renderType} onExpand={expand} />
    </CardWithPeriod>
  );
}
