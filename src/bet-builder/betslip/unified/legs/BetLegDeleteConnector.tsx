import { TalvoraIcon } from '#/design-system/shared/icons/TalvoraIcon';
import { Box, Touchable } from '#/design-system/talvora';

/** The width of the column that joins the legs of one bet. */
export const MINIMUM_ACCESSIBLE_SIZE = 34;
const CONNECTOR_SIZE = 10;

const JoiningLine = ({ isShown }: { isShown: boolean }) => (
  <Box flex={1} borderLeftWidth={isShown ? 'borderWidthDefault' : 'borderWidth000'} borderColor="borderSubtle" />
);

interface BetLegDeleteConnectorProps {
  accessibilityLabel?: string;
  /** Without it the column only marks its place in the bet. */
  onDelete?: () => void;
  showTopJoiningLine?: boolean;
  showBottomJoiningLine?: boolean;
}

/** Takes a leg off the betslip. The lines above and below join the legs of one bet. */
export const BetLegDeleteConnector = ({
  accessibilityLabel,
  onDelete,
  showTopJoiningLine = true,
  showBottomJoiningLine = true,
}: BetLegDeleteConnectorProps) => (
  <Box width={MINIMUM_ACCESSIBLE_SIZE} alignItems="center" testID="bet-leg-delete-connector">
    <JoiningLine isShown={showTopJoiningLine} />
    {onDelete ? (
      <Touchable hitSlop={14} accessibilityRole="button" accessibilityLabel={accessibilityLabel} onPress={onDelete}>
        <TalvoraIcon iconName="GeneralRemoveCircle" size="sm" color="coreRed" />
      </Touchable>
    ) : (
      <Box
        width={CONNECTOR_SIZE}
        height={CONNECTOR_SIZE}
        borderWidth="borderWidthDefault"
        borderColor="borderSubtle"
        borderRadius="borderRadius040"
      />
    )}
    <JoiningLine isShown={showBottomJoiningLine} />
  </Box>
);
