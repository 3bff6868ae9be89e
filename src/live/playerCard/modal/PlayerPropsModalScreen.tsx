/*
 * Builds the frame of the modal: a header with a close button, the body, and a slot for quick
 * actions at the bottom. It reads the route's parameters, settles on one identifier for the player
 * and hands it to the lazily loaded card, or shows the not-found page if there is none. Fetching
 * the player and choosing the event happen inside the card.
 */
import { FullScreenProgressView, ModalHeader, QVBottomSheetModalProvider } from '#/design-system/sportsbook';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { getSafeModalProps } from '#/navigation/router/getSafeModalProps';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useNavigation } from '#/navigation/router/useNavigation';
import { QuickActionContainer } from '#/navigation/tabs/QuickActionContainer';
import { QuickActionWrapper } from '#/navigation/tabs/QuickActionWrapper';

/**
 * Loads the card's code separately, with the full-screen progress view in the meantime.
 */
const PlayerPropsModalWrapper = lazyPart(
  async () => (await import('./PlayerPropsModalWrapper')).PlayerPropsModalWrapper,
  { Loading: FullScreenProgressView, isIndispensable: true },
);

/** A player's card: the player, how they have done, and what can be bet on them. */
export default function PlayerPropsModalScreen() {
  // Only the event id and the identifier go into the key below: 5 and 10 give "5-10", and a change
  // of either mounts a new card. A new market type or competition name alone reaches the mounted
  // card as a prop.
  const { eventId, selectionId, playerId, competitionName, marketType } = getSafeModalProps(useScreenRouteParams());
  // The player id wins; an empty one falls through to the selection id.
  const playerIdentifier = playerId || selectionId;
  const { goBackWithinSite } = useNavigation();
  return (
    <QVBottomSheetModalProvider>
      <QVScreenBase>
        <QVScreenBaseHeader>
          <ModalHeader
            title={QVLocalisedString('playerProps.modal.title')}
            height={50}
            closeButtonAction={goBackWithinSite}
          />
        </QVScreenBaseHeader>
        <QVScreenBaseBody>
          <QuickActionWrapper
            variant="screen"
            bottomContent={<QuickActionContainer />}
            mainContent={
              playerIdentifier ? (
                // The poll takes up a new question only with its next request, minutes later.
                <PlayerPropsModalWrapper
                  key={`${eventId}-${playerIdentifier}`}
                  eventId={eventId}
                  playerIdentifier={playerIdentifier}
                  competitionName={competitionName}
                  marketType={marketType}
                />
              ) : (
                <PageNotFound />
              )
            }
          />
        </QVScreenBaseBody>
      </QVScreenBase>
    </QVBottomSheetModalProvider>
  );
}
