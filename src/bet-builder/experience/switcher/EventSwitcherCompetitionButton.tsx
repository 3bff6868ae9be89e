import { roomForText } from '#/config/theme/textScale';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { EventSwitcherButtonContainer } from './EventSwitcherButtonContainer';
import { LOGO_STYLE } from './EventSwitcherTeamsContent';

interface EventSwitcherCompetitionButtonProps {
  competitionName: string;
  competitionLogo?: string;
  showOBPModal(): void;
}

/** The competition whose games stand beside it. A press offers the others. */
export const EventSwitcherCompetitionButton = ({
  competitionName,
  competitionLogo,
  showOBPModal,
}: EventSwitcherCompetitionButtonProps) => (
  <EventSwitcherButtonContainer
    isHighlighted
    hasMarginLeft
    onInteraction={showOBPModal}
    accessibilityLabel={QVLocalisedString('obp.eventSwitcher.accessibility.competitionButton', {
      competition: competitionName,
    })}
  >
    {competitionLogo ? <Image src={competitionLogo} style={LOGO_STYLE} resizeMode="contain" aria-hidden /> : null}
    <Column maxWidth={roomForText(110)}>
      <Text fontSize="smallcopy" color="copyDarkBackground">
        {competitionName}
      </Text>
    </Column>
    <Icon name="arrowDown" size={16} fill="copyDarkBackground" />
  </EventSwitcherButtonContainer>
);
