/*
 * Draws a card on which the customer picks players and then bets on their joint result. Everything
 * shown is derived from the card and its meta; no selection is kept here. A tap on a player or a
 * move of the slider goes through changeOptions to the store, and useCardOptions then asks the
 * service for the card with those options. Until two players with known names are selected, a hint
 * takes the place of the description, the slider and the choices.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { hapticFeedback } from '#/shell/device/haptics';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logPlayerSelectedThunk } from '../../analytics/cardEvents';
import type { BuilderCardProps } from '../cardProps';
import { SubCardLegs } from '../choice/SubCardLegs';
import { CardWithPeriod } from '../frame/CardWithPeriod';
import { LineSlider } from '../lines/LineSlider';
import { canMoveLine } from '../lines/lineValues';
import { describeBet } from '../lines/subCardDescriptions';
import { useLogLineChange } from '../lines/useLogLineChange';
import { useCardOptions } from '../options/useCardOptions';
import { PlayerCombosCarousel } from './PlayerCombosCarousel';
import { PlayerCombosChoiceDescription } from './PlayerCombosChoiceDescription';

/** What is missing before there is something to bet on. */
function PlayerCombosHint({ selectedCount }: { selectedCount: number }) {
  // With 0 players the hint asks for two or more. Any other count gets the text for one more,
  // which fits because the card shows the hint only below two.
  const hint = selectedCount === 0 ? 'choose_two_or_more_players' : 'choose_at_least_one_more_player';
  // The sentence comes in three pieces so that the middle one can be bold. Each hint therefore
  // needs all three keys, ending in prefix, highlight and suffix.
  const read = (part: 'prefix' | 'highlight' | 'suffix') =>
    QVLocalisedString(`obp.cards.playerCombos.hint.${hint}.${part}`);
  return (
    <Text width="100%" textAlign="center" marginBottom="base">
      {read('prefix')} <Text fontVariation="bold">{read('highlight')}</Text> {read('suffix')}
    </Text>
  );
}

/** What several players do together. The customer chooses who, and the line that they are measured against. */
export function PlayerCombos(props: BuilderCardProps) {
  const { card, eventId, meta } = props;
  const { id, type, title = '', legs, choiceDescriptionTemplate = '', selectedOptions = {} } = card;
  // May be absent. The description and the slider both need it, while the choices are drawn
  // without it.
  const { lines } = selectedOptions;
  const dispatch = useStoreDispatch();
  const logLineChange = useLogLineChange(type, title, lines);
  // What remains in state is the loading and error flags, which are spread into SubCardLegs below.
  const { changeOptions, ...state } = useCardOptions(card, eventId);
  const players = meta?.options.participants.players ?? {};
  const selectedIds = (selectedOptions.participants ?? []).map((participant) => participant.id);
  // A selected player whom the meta doesn't describe yields no name, so this list can be shorter
  // than selectedIds. Its length decides between the hint and the choices.
  const names = selectedIds.flatMap((playerId) => players[playerId]?.description ?? []);
  const period = meta?.options.periods[selectedOptions.periods?.[0] ?? '']?.description ?? '';

  function togglePlayer(playerId: string) {
    const isSelected = selectedIds.includes(playerId);
    // Filtering the offered players, instead of adding to the selected ids, keeps the offered
    // order and drops anyone no longer offered. With A, B and C offered and A and C selected, a
    // tap on B gives A, B, C, and a tap on A leaves just C.
    const participants = (card.availableOptions?.participants ?? []).filter((player) =>
      player.id === playerId ? !isSelected : selectedIds.includes(player.id),
    );
    hapticFeedback('impactLight');
    // No line is passed along, so changeOptions drops the current one, which was made for the
    // former players. The slider below does pass its line and so keeps it.
    changeOptions({ participants });
    const action = isSelected ? 'remove' : 'add';
    const playerName = players[playerId]?.description;
    // The count is the one after the tap: adding a third player logs 3.
    dispatch(logPlayerSelectedThunk({ playerName, cardType: type, selectedPlayerCount: participants.length, action }));
  }
  return (
    <CardWithPeriod {...props} isErrored={state.isCardOptionsErrored} changeOptions={changeOptions} paddingX={0}>
      <PlayerCombosCarousel card={card} meta={meta} selectedIds={selectedIds} onPlayerToggle={togglePlayer} />
      <Column width="100%" paddingX="screenEdge">
        {names.length < 2 ? (
          <PlayerCombosHint selectedCount={names.length} />
        ) : (
          <>
            {lines && (
              <PlayerCombosChoiceDescription
                template={choiceDescriptionTemplate}
                names={names}
                line={lines.value}
                period={period}
              />
            )}
            {canMoveLine(lines) && (
              <LineSlider
                line={lines}
                templateName={title}
                period={period}
                onChange={(value) => changeOptions({ lines: { ...lines, value } })}
                logChange={logLineChange}
              />
            )}
            <Row width="100%" gap="smaller" marginBottom="base">
              <SubCardLegs
                {...state}
                fill
                legs={legs}
                cardId={id}
                cardDescription={describeBet([...names, title], period, lines?.value)}
              />
            </Row>
          </>
        )}
      </Column>
    </CardWithPeriod>
  );
}
