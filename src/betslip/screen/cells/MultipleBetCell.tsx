/*
 * Draws one bet on several selections: a heading with its odds, then rewards, inputs and a closing
 * divider. The betKey goes to each part that shows something of the bet, so they all speak of the
 * same one.
 */
import { RowDivider } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { getBetLegCountFromBetKey } from '../../model/selectors/betKeySelectors';
import { Rewards } from '../../rewards/Rewards';
import { BetInputs } from '../BetInputs';
import { BetOdds } from './BetOdds';

/** A bet on several selections together. */
export function MultipleBetCell({ betKey, title }: { betKey: BetKey; title: string }) {
  const legCount = useStateSelector(getBetLegCountFromBetKey(betKey));
  // A count of 3 and the title "leg parlay" give "3 leg parlay". The same text names the inputs,
  // so heading and inputs can't differ.
  const name = `${legCount} ${title}`;
  return (
    <Column backgroundColor="content" paddingX="screenEdge" paddingY="base" gap="base">
      <Row contentDistribution="space-between" alignChildren="center">
        <Text fontSize="subheading" fontVariation="bold" accessibilityRole="header">
          {name}
        </Text>
        <BetOdds betKey={betKey} />
      </Row>
      <Rewards betKey={betKey} />
      <BetInputs betKey={betKey} betName={name} />
      <RowDivider fullWidth />
    </Column>
  );
}
