import { SGPMultiplesSummary } from '#/betslip/sameGame/SGPMultiplesSummary';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { BetHeader } from '../../model/rows/rowTypes';
import { GenerosityTagWrapper } from '../GenerosityTagWrapper';
import { NoSweatTokenInformationPanel } from '../outcome/NoSweatTokenInformationPanel';
import { BetOdds } from '../selection/BetOdds';

interface BetWithLegsHeaderProps {
  header: BetHeader;
  isExpanded: boolean;
  /** It is one of the legs of another bet, whose header has the rest. */
  renderAsLeg: boolean;
}

/** The kind of a bet with legs and its odds; what it is on while its legs are folded away. */
export function BetWithLegsHeader({ header, isExpanded, renderAsLeg }: BetWithLegsHeaderProps) {
  const { title, price, boostedPrice, bonusAmount, appliedReward, hasNoSweatTokenInfoPanel, result } = header;
  const isFolded = !renderAsLeg && !isExpanded;
  return (
    <Column gap="smaller">
      <Row contentDistribution="space-between" alignChildren="center" gap="siblingSpace">
        <Text shrink fontSize={renderAsLeg ? 'default' : 'subheading'} fontVariation="bold" color="copy">
          {title}
        </Text>
        <Row alignChildren="center" gap="siblingSpace">
          <BetOdds price={price} boostedPrice={boostedPrice} />
          {!renderAsLeg && <Icon name={isExpanded ? 'arrowUp' : 'arrowDown'} size={12} fill="link" />}
        </Row>
      </Row>
      {isFolded && header.concatenatedName ? (
        <Text fontSize="smallcopy" color="subCopy" numberOfLines={2}>
          {header.concatenatedName}
        </Text>
      ) : null}
      {isFolded && (
        <SGPMultiplesSummary
          styling="myBets"
          includesMultipleSGP={header.sgpLegCount}
          includesSelections={header.straightLegCount}
        />
      )}
      <GenerosityTagWrapper bonusAmount={bonusAmount} appliedReward={appliedReward} />
      {hasNoSweatTokenInfoPanel && <NoSweatTokenInformationPanel result={result} />}
    </Column>
  );
}
