/*
 * Shows how one side stands in a sport with sets: its sets first, then its games or legs in the
 * current set. The figures come as text from selectors on the live data, and an empty one gets no
 * column. The row is one accessible element, whose label says the figures as a sentence.
 */
import { isWeb } from '#/config/platform/platformChecks';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { SideProps } from '#/live/model/scoreRecord';
import {
  createGetIsBoldSets,
  createGetOwnGamesOrLegs,
  createGetOwnSets,
  createGetScoreDetailsSecondColumnText,
} from '#/live/model/scoreSelectors';
import { useOwnSelector } from '#/store/useOwnSelector';

/**
 * A missing or empty figure parses to NaN and so isn't one; "1" is, while "10" parses to 10 and
 * takes the plural.
 */
const isOne = (figure: string | undefined) => Number.parseInt(figure ?? '', 10) === 1;

/** "has won 2 sets and  has won 3 games " */
export function scoreDetailsLabel(sets: string | undefined, gamesOrLegs: string, unit: string): string {
  // Without sets the sentence starts at the games: undefined, "1" and "leg" give " has won 1 leg
  // ", with its leading space.
  const setsPart = sets === undefined ? '' : `has won ${sets} ${isOne(sets) ? 'set' : 'sets'} and `;
  return `${setsPart} has won ${gamesOrLegs} ${unit}${isOne(gamesOrLegs) ? '' : 's'} `;
}

/** The sets of one side, and its games or legs in the current one. */
export function ScoreDetails({
  hideCurrentGamesOrLegs = false,
  ...props
}: SideProps & { hideCurrentGamesOrLegs?: boolean }) {
  // The label and the columns below share these values.
  const isBold = useOwnSelector(createGetIsBoldSets, props);
  const gamesOrLegs = useOwnSelector(createGetOwnGamesOrLegs, props);
  const unit = useOwnSelector(createGetScoreDetailsSecondColumnText, props);
  const sets = useOwnSelector(createGetOwnSets, props);
  return (
    <Row marginTop={isWeb ? 3 : 1} accessible accessibilityLabel={scoreDetailsLabel(sets, gamesOrLegs, unit)}>
      {sets !== '' && (
        <Column minWidth={8} alignChildren="center">
          <Text
            accessibilityRole="text"
            fontSize="smallcopy"
            textAlign="center"
            fontVariation={isBold ? 'bold' : 'default'}
          >
            {sets}
          </Text>
        </Column>
      )}
      {gamesOrLegs !== '' && !hideCurrentGamesOrLegs && (
        <Column minWidth={8} alignChildren="center" marginLeft="siblingSpace">
          <Text accessibilityRole="text" fontSize="smallcopy" textAlign="center" fontVariation="default">
            {gamesOrLegs}
          </Text>
        </Column>
      )}
    </Row>
  );
}
