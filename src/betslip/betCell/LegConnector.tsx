import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';

/** The width of the column that joins the legs of one bet. */
export const LEG_CONNECTOR_WIDTH = 44;
const DOT_SIZE = 7;

const JoiningLine = ({ isShown }: { isShown: boolean }) => (
  <Box fill width={1} borderLeftWidth={isShown ? 1 : 0} borderLeftColor="internal" />
);

interface LegConnectorProps {
  accessibilityLabel?: string;
  /** Without it the column only marks its place in the bet. */
  onDelete?: () => void;
  showTopJoiningLine?: boolean;
  showBottomJoiningLine?: boolean;
  /** For tall rows: the icon stands beside the first line, unjoined. */
  iconTopAligned?: boolean;
}

/** Takes a leg off a bet. The lines above and below join the legs of one bet. */
export function LegConnector({
  accessibilityLabel,
  onDelete,
  showTopJoiningLine = true,
  showBottomJoiningLine = true,
  iconTopAligned = false,
}: LegConnectorProps) {
  if (!onDelete) {
    return (
      <Column width={LEG_CONNECTOR_WIDTH} alignChildren="center" testID="bet-leg-delete-connector">
        <JoiningLine isShown={showTopJoiningLine} />
        <Circle size={DOT_SIZE} borderWidth={1} borderColor="internal" />
        <JoiningLine isShown={showBottomJoiningLine} />
      </Column>
    );
  }
  return (
    <Touchable
      width={LEG_CONNECTOR_WIDTH}
      minHeight={44}
      alignChildren="center"
      contentPosition={iconTopAligned ? 'start' : 'center'}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      testID="bet-leg-delete-connector"
      onInteraction={onDelete}
    >
      {iconTopAligned ? (
        <Box paddingTop="base" paddingBottom="smaller" />
      ) : (
        <JoiningLine isShown={showTopJoiningLine} />
      )}
      <Icon name="removeCircle" size={15} fill="error" />
      {!iconTopAligned && <JoiningLine isShown={showBottomJoiningLine} />}
    </Touchable>
  );
}
