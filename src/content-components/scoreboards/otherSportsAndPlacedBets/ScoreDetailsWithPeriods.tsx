/*
 * Writes one side's figures in a row, one for each period or set, in the order the selector gives
 * them. The sport and the styling decide weight, colour and size; the figures themselves are shown
 * as they come.
 */
import { isWeb } from '#/config/platform/platformChecks';
import { ScoreStyling } from '#/design-system/sportsbook/constants/scoreStyling';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { SportDetailsType } from '#/live/model/liveVocabulary';
import type { SideProps } from '#/live/model/scoreRecord';
import { createGetCurrentSet, createGetPointsPerPeriod } from '#/live/model/scoreSelectors';
import { useOwnSelector } from '#/store/useOwnSelector';

interface ScoreDetailsWithPeriodsProps extends SideProps {
  sportType?: SportDetailsType;
  styling?: ScoreStyling;
  testID?: string;
}

/** The figures of one side, period by period. */
export function ScoreDetailsWithPeriods({
  sportType,
  styling = ScoreStyling.DEFAULT,
  testID,
  ...props
}: ScoreDetailsWithPeriodsProps) {
  const figures = useOwnSelector(createGetPointsPerPeriod, props);
  const currentSet = useOwnSelector(createGetCurrentSet, props);
  // Tennis alone has its current set in bold. Sets count from 1 and figures from 0, so currentSet
  // 2 marks index 1; with no current set, or 0, nothing is bold.
  const isTennis = sportType === SportDetailsType.TENNIS;
  const hasSets = isTennis || sportType === SportDetailsType.TABLETENNIS;
  // Sports with sets keep the larger size on a my-bets board too, where other sports shrink.
  const isSmall = styling === ScoreStyling.MY_BETS && !hasSets;
  return (
    <Row alignChildren="center" marginTop={isWeb ? 3 : 0} testID={testID}>
      {figures.map((figure, index) => (
        <Text
          key={index}
          minWidth={13}
          marginLeft="smaller"
          textAlign="center"
          accessibilityRole="text"
          testID={testID && `${testID}-period-${index}`}
          fontVariation={isTennis && currentSet && index === currentSet - 1 ? 'bold' : 'default'}
          color={hasSets ? 'copy' : 'subCopy'}
          fontSize={isSmall ? 'tinycopy' : 'smallcopy'}
        >
          {figure}
        </Text>
      ))}
    </Row>
  );
}
