import LocalisedString, { asKitCopyKey } from '#/config/copy/LocalisedString';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { AppliedReward } from '#/services/documents/appliedReward';
import { dollarFormatter } from '#/store/maths/money';

function getLabel({ type, rewardUsedTag }: AppliedReward): string {
  if (type === 'ADAPTIVE') return rewardUsedTag ?? '';
  return LocalisedString(
    asKitCopyKey(type === 'BONUS_FUNDS' ? 'betslip.betSlipContainer.bonusFunds.tag' : `betslipRewards.${type}.tag`),
  );
}

function getValue({ generosity, balance }: AppliedReward): string | undefined {
  if (generosity) return `${generosity}%`;
  return balance ? dollarFormatter(balance) : undefined;
}

const GenerosityTag = ({ tagToShow }: { tagToShow: AppliedReward }) => (
  <Row
    alignSelf="start"
    alignChildren="center"
    gap="smaller"
    paddingX="siblingSpace"
    paddingY="smallest"
    marginBottom="smaller"
    borderRadius="default"
    backgroundColor="generosityLight"
  >
    <Text fontSize="smallcopy" color="copy">
      {[getValue(tagToShow), getLabel(tagToShow)].filter(Boolean).join(' ')}
    </Text>
  </Row>
);

interface GenerosityTagWrapperProps {
  /** The bonus funds in the wager, in dollars. */
  bonusAmount?: number;
  appliedReward?: AppliedReward;
}

/** What the bookmaker added to a bet. */
export const GenerosityTagWrapper = ({ bonusAmount, appliedReward }: GenerosityTagWrapperProps) => (
  <>
    {Boolean(bonusAmount) && <GenerosityTag tagToShow={{ type: 'BONUS_FUNDS', balance: bonusAmount }} />}
    {appliedReward && <GenerosityTag tagToShow={appliedReward} />}
  </>
);
