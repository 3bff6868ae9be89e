/*
 * Shows the name, price, wager fields and fee of one group's teaser. Everything is looked up from
 * the groupId, which is why the same component can serve as a row of the list and as the pinned
 * fields under it. An error hides the price and disables the inputs, but leaves the name and the
 * fee component in place.
 */
import { getTeaserCompetition } from '#/config/staticConfig/siteDataSelectors';
import { InputGroup } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { BetStateId } from '#/store/maths/betInput';
import { getBoostedOdds } from '#/store/maths/displayOdds';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { BetSlipOddsComponent } from '../../betCell/BetSlipOddsComponent';
import { BetFee } from '../../fees/BetFee';
import { getIsPricingFromBetKey } from '../../model/selectors/betKeySelectors';
import { getTeaserOdds } from '../../model/selectors/betLookup';
import { BetInputs } from '../../wager/BetInputs';

/** What the teaser of a group costs and wins. */
export function TeaserLeagueFooter({ groupId, inError = false }: { groupId: number; inError?: boolean }) {
  const betKey = { id: BetStateId.TEASER, groupId } as const;
  // While a new price is on its way the odds component stays mounted and is told not to show its
  // data.
  const isPricing = useStateSelector(getIsPricingFromBetKey(betKey));
  // The league is reached through the stored bet's competitionId. A bet or competition that isn't
  // there yields an empty name instead of an exception.
  const league = useStateSelector(
    (state) => getTeaserCompetition(state, state.betslip.teaser.bets[groupId]?.competitionId)?.name ?? '',
  );
  const price = useStateSelector((state) =>
    getBoostedOdds(getTeaserOdds(state, groupId), getCurrentDisplayOddsType(state)),
  );
  // Without a league the translated text can be left with a space at its edge, which trim removes.
  // The result is both the visible title and the name given to the inputs.
  const name = QVLocalisedString('betSlipContainer.teasers.betName', { league }).trim();
  return (
    <Column backgroundColor="content" paddingX="screenEdge" paddingY="base" gap="siblingSpace">
      <Row alignChildren="center" minHeight={24} gap="small">
        <Text fill fontSize="subheading" fontVariation="bold" numberOfLines={2}>
          {name}
        </Text>
        {!inError && <BetSlipOddsComponent price={price} showData={!isPricing} />}
      </Row>
      <InputGroup>
        <Column gap="siblingSpace">
          <BetInputs betKey={betKey} betName={name} isDisabled={inError} />
          <BetFee betKey={betKey} />
        </Column>
      </InputGroup>
    </Column>
  );
}
