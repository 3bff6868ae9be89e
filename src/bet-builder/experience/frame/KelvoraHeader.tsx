import { GameAndTime } from '#/betslip/betCell/GameAndTime';
import { roomForText } from '#/config/theme/textScale';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { EventContentDisplayTypes } from '#/services/documents/content';
import { useStateSelector } from '#/store/useStateSelector';
import { useGetEventDetails } from '../../betslip/useGetEventDetails';

interface KelvoraHeaderProps {
  eventId?: string;
  onClose(): void;
}

/** On which game the customer builds, and the way out. */
export function KelvoraHeader({ eventId = '', onClose }: KelvoraHeaderProps) {
  const details = useGetEventDetails([eventId])[eventId];
  // The page that the customer came from knows the game before its cards are here.
  const knownName = useStateSelector(({ cache }) => cache.cmsContent.events[eventId]?.name);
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
        <Touchable
          effect="opacity"
          minWidth={44}
          minHeight={44}
          alignChildren="center"
          contentPosition="center"
          accessibilityRole="button"
          accessibilityLabel={QVLocalisedString('modal.closeButton.label')}
          onInteraction={onClose}
        >
          <Icon name="cross" size={24} fill="copy" />
        </Touchable>
      </Row>
      <RowDivider fullWidth />
    </Column>
  );
}
