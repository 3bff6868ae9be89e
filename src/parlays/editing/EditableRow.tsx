import { SelectionLogoImages } from '#/content-components/players/SelectionLogoImages';
import { TeamPlayerLogo } from '#/content-components/players/TeamPlayerLogo';
import { OddsButton } from '#/content-components/oddsButton/OddsButton';
import { OddsButtonVariant } from '#/content-components/oddsButton/oddsButtonSchema';
import { withHandicap } from '#/config/text/handicaps';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { SELECTION_WIDTH } from '#/markets/model/layout/layoutKinds';
import type { CachedRunner } from '#/store/content/contentRecords';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunnerDisplayOdds } from '#/store/maths/displayOdds';
import { getRunner, getRunnerInfos, isRunnerPadlocked } from '#/store/prices/runnerSelectors';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';

interface EditableRowProps {
  marketId: string;
  runner: CachedRunner;
  isChosen: boolean;
  isFinalSelection: boolean;
  onInteraction(): void;
}

const LOGO_SIZE = 28;

/** One runner that a leg can be, with its own price. */
export function EditableRow({ marketId, runner, isChosen, isFinalSelection, onInteraction }: EditableRowProps) {
  const { selectionId, runnerName = '', logo, secondaryLogo } = runner;
  const marketSelectionId = getRunnerId({ marketId, selectionId });
  const info = useStateSelector(getRunner(marketSelectionId));
  const isLocked = useStateSelector((state) => isRunnerPadlocked(getRunnerInfos(state), { marketSelectionId }));
  const displayOddsType = useStateSelector(getCurrentDisplayOddsType);
  const name = withHandicap(runnerName, info?.handicap);
  const odds = getRunnerDisplayOdds(
    displayOddsType,
    info?.decimalDisplayOdds?.decimalOdds,
    info?.americanDisplayOdds?.americanOddsInt,
  );
  const label = (
    <Text shrink numberOfLines={2}>
      {name}
    </Text>
  );
  return (
    <Row
      alignChildren="center"
      contentDistribution="space-between"
      gap="siblingSpace"
      paddingX="screenEdge"
      paddingTop={10}
      paddingBottom={isFinalSelection ? 10 : 0}
      backgroundColor="content"
    >
      <Row fill alignChildren="center">
        {logo && secondaryLogo ? (
          <>
            <SelectionLogoImages primaryLogoUrl={logo} secondaryLogoUrl={secondaryLogo} />
            {label}
          </>
        ) : (
          <TeamPlayerLogo logo={logo} size={LOGO_SIZE} name={runnerName}>
            {label}
          </TeamPlayerLogo>
        )}
      </Row>
      <Box width={SELECTION_WIDTH} minWidth={SELECTION_WIDTH}>
        <OddsButton
          marketId={marketId}
          selectionId={selectionId}
          buttonWidth="full"
          odds={odds}
          description={name}
          variant={
            isLocked ? OddsButtonVariant.DISABLED : isChosen ? OddsButtonVariant.ACTIVE : OddsButtonVariant.DEFAULT
          }
          onPress={onInteraction}
        />
      </Box>
    </Row>
  );
}
