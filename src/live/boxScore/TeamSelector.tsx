import { isMobileDevice } from '#/config/platform/platformChecks';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { LivePlayersDocument } from '#/services/documents/live/players';
import type { LiveTeam, TeamKey } from '#/services/documents/live/teams';

interface TeamButtonProps {
  team: LiveTeam | undefined;
  selected: boolean;
  onInteraction(): void;
  testID: string;
}

const logoStyle = { width: 14, height: 14 };
/** With the 30 points that it is drawn it can be pressed as easily as others. */
const slop = { top: 7, bottom: 7 };

const TeamButton = ({ team, selected, onInteraction, testID }: TeamButtonProps) => (
  <Touchable
    direction="row"
    fill
    height={30}
    alignChildren="center"
    contentPosition="center"
    gap="smaller"
    borderRadius={15}
    backgroundColor={selected ? 'primary' : 'transparent'}
    hitSlop={slop}
    accessibilityRole="tab"
    accessibilityLabel={team?.name}
    accessibilityState={{ selected }}
    onInteraction={onInteraction}
    testID={testID}
  >
    <Image src={(!isMobileDevice && team?.logoSvg) || team?.logo} resizeMode="contain" style={logoStyle} />
    <Text numberOfLines={1} fontVariation="bold" color={selected ? 'copyDarkBackground' : 'link'}>
      {team?.shortName}
    </Text>
  </Touchable>
);

interface TeamSelectorProps {
  event: NonNullable<LivePlayersDocument['event']>;
  selectedTeam: TeamKey | undefined;
  onChange?: (team: TeamKey) => void;
}

/** Whose players show. The teams stand in the order of the scoreboard. */
export const TeamSelector = ({ event, selectedTeam, onChange }: TeamSelectorProps) => (
  <Row
    backgroundColor="content"
    borderBottomWidth={1}
    borderBottomColor="default"
    paddingX="screenEdge"
    paddingY="siblingSpace"
  >
    <Row
      fill
      padding={2}
      backgroundColor="cardHighlight"
      borderWidth={1}
      borderColor="internal"
      borderRadius={18}
      accessibilityRole="tablist"
    >
      {[event.leftTeam, event.rightTeam].map(
        (team) =>
          team && (
            <TeamButton
              key={team}
              testID={team}
              team={event[team]}
              selected={team === selectedTeam}
              onInteraction={() => onChange?.(team)}
            />
          ),
      )}
    </Row>
  </Row>
);
