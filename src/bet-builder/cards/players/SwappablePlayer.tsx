/*
 * Shows the headshot of a card's player and, where a swap is possible, makes it a button that
 * opens a sheet of players. A choice there goes to the owner by id, is logged by name, and the
 * sheet closes. The current player comes from playerId, so the picture changes once the owner
 * passes another.
 */
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { BuilderCard, ExperienceMeta } from '#/services/betBuilder/experienceDocuments';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logPlayerSelectedThunk, ModalType } from '../../analytics/cardEvents';
import { OBPModal, useOBPModal } from '../sheet/OBPModal';
import { PlayerHeadshot } from './PlayerHeadshot';
import { getPlayerMeta } from './playerMeta';
import { canSwapPlayer, getPlayerOptionsByTeam } from './playerOptions';
import { PlayerSelector } from './PlayerSelector';

/** On a player's picture: a press on it leads to the others. */
const SwapPlayerLabel = () => (
  <Box absolute top={-1} left={-4} paddingX="smaller" borderRadius={20} backgroundColor="primary">
    <Text fontSize="smallcopy" fontVariation="bold" color="buttonCopy">
      {QVLocalisedString('obp.cards.playerProps.swap')}
    </Text>
  </Box>
);

export interface SwappablePlayerProps {
  card: BuilderCard;
  meta: ExperienceMeta | undefined;
  playerId: string | undefined;
  onSelect(playerId: string): void;
}

/** The player that a card is about. If it offers others, a press leads to them. */
export function SwappablePlayer({ card, meta, playerId, onSelect }: SwappablePlayerProps) {
  const { type: cardType } = card;
  const dispatch = useStoreDispatch();
  const { obpModalRef, showOBPModal, hideOBPModal } = useOBPModal(ModalType.Players, cardType);
  // For an unknown player, pictures is still an object, but without addresses, and the label below
  // asks to select a player.
  const { player, pictures } = getPlayerMeta(meta?.options.participants, playerId);
  const optionsByTeam = getPlayerOptionsByTeam(card, meta, playerId);
  // Head to head needs more than two offered players, since two are taken already: with exactly
  // two, 2 > 2 is false and the picture can't be pressed. The list can also be empty when the meta
  // doesn't know the offered players or their teams. The hooks stand above this return because
  // React needs them in the same order on each render.
  if (!canSwapPlayer(card) || optionsByTeam.length === 0) return <PlayerHeadshot {...pictures} isActive />;
  return (
    <>
      <Touchable
        onInteraction={showOBPModal}
        accessibilityRole="button"
        accessibilityLabel={
          player
            ? QVLocalisedString('obp.accessibility.playerProps.label', { description: player.description })
            : QVLocalisedString('obp.selectAPlayer')
        }
        accessibilityHint={QVLocalisedString('obp.accessibility.playerProps.hint')}
      >
        <PlayerHeadshot {...pictures} isActive />
        <SwapPlayerLabel />
      </Touchable>
      <OBPModal type="players" obpModalRef={obpModalRef} hideOBPModal={hideOBPModal}>
        <PlayerSelector
          optionsByTeam={optionsByTeam}
          selectedPlayerId={playerId}
          onSelect={({ id, name }) => {
            // PlayerSelector calls this for a changed player alone, so keeping the current one
            // logs no selection.
            onSelect(id);
            dispatch(logPlayerSelectedThunk({ playerName: name, cardType }));
          }}
          onClose={hideOBPModal}
        />
      </OBPModal>
    </>
  );
}
