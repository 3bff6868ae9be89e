import { SGPMultiTag } from '#/betslip/betCell/SGPMultiTag';
import { SGPMultiplesSummary } from '#/betslip/sameGame/SGPMultiplesSummary';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { SGPTag } from '#/markets/rows/footers/SGPTag';
import type { BetHeader } from '#/services/betting/savedBetRows';
import { BetCell } from '../rows/BetCell';
import { BetOdds } from '../rows/selection/BetOdds';

/** What a bet that is kept on the device is on, and its price now. */
export const SavedBetHeader = ({ header }: { header: BetHeader }) => (
  <BetCell isBelowBanner={false} padding="screenEdge" gap="smaller">
    <Row alignChildren="center" gap="smaller">
      {header.kind === 'SGP' && <SGPTag isBet />}
      {header.kind === 'SGPMulti' && <SGPMultiTag />}
      <Text fill fontSize="subheading" fontVariation="bold" numberOfLines={2}>
        {header.title}
      </Text>
      <BetOdds price={header.price} />
    </Row>
    {header.kind === 'SGPMulti' ? (
      <SGPMultiplesSummary
        includesMultipleSGP={header.sgpLegCount}
        includesSelections={header.straightLegCount}
        styling="myBets"
      />
    ) : (
      header.concatenatedName?.trim() && (
        <Text fontSize="smallcopy" numberOfLines={2}>
          {header.concatenatedName}
        </Text>
      )
    )}
    {header.games ? (
      <Text fontSize="smallcopy" color="subCopy">
        {header.games}
      </Text>
    ) : null}
  </BetCell>
);
