/*
 * Shows the builder's title, the name of the game and a close button. The name comes from the
 * event details or, until these have one, from the cached content, and its row is left out while
 * neither knows it. What closing means is up to the caller.
 */
import { GameAndTime } from '#/betslip/betCell/GameAndTime';
import { roomForText } from '#/config/theme/textScale';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { CloseButton } from '#/design-system/sportsbook/buttons/CloseButton';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { EventContentDisplayTypes } from '#/services/documents/content';
import { useStateSelector } from '#/store/useStateSelector';
import { useGetEventDetails } from '../../betslip/useGetEventDetails';

interface KelvoraHeaderProps {
  /**
   * Missing while the page has no game yet; the lookups then run with an empty id, since hooks
   * can't be skipped.
   */
  eventId?: string;
  onClose(): void;
}

/** On which game the customer builds, and the way out. */
export function KelvoraHeader({ eventId = '', onClose }: KelvoraHeaderProps) {
  // The hook takes a list of ids and answers with a record by id, hence the single id going in and
  // coming out.
  const details = useGetEventDetails([eventId])[eventId];
  // The page that the customer came from knows the game before its cards are here.
  const knownName = useStateSelector(({ cache }) => cache.cmsContent.events[eventId]?.name);
  // An empty name in the details also falls back to the cached one, which a check for undefined
  // alone would not do.
  const game = details?.eventName || knownName;
  return (
    <Column backgroundColor="content">
      <Row minHeight={roomForText(56)} alignChildren="center" paddingLeft="screenEdge" paddingRight="siblingSpace">
        <Column fill paddingY="smaller" gap="smallest">
          <Text fontSize="subheading" fontVariation="bold" color="heading" accessibilityRole="header">
            {EventContentDisplayTypes.Kelvora}
          </Text>
          {game ? <GameAndTime isLive={details?.isLive === true} game={game} gameColor="copy" /> : null}
        </Column>
        <CloseButton onInteraction={onClose} />
      </Row>
      <RowDivider fullWidth />
    </Column>
  );
}
