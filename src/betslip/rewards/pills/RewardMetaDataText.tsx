/*
 * Writes one small line with a reward's description, its expiry, or both. The expiry sits in a
 * component of its own, so the countdown hook runs just for rewards that have an expiry, and its
 * updates don't need the line around it to render again.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getExpiryStyling } from '#/rewards/expiry/getExpiryStyling';
import { getRewardExpiryString } from '#/rewards/expiry/getRewardExpiryString';
import { useTimeLeft } from '#/rewards/expiry/useTimeLeft';
import { useStateSelector } from '#/store/useStateSelector';

interface RewardMetaDataTextProps {
  description?: string;
  expiry?: string;
}

const MINUTE_IN_MS = 60_000;
/**
 * Milliseconds to the next full minute: 150,000 left gives 30,000. Exactly 120,000 leaves a
 * remainder of 0, which becomes a whole minute, so the result is never a wait of 0. At 0 or below
 * there is nothing to wait for, and the result is undefined.
 */
const untilNextMinute = (left: number) => (left > 0 ? left % MINUTE_IN_MS || MINUTE_IN_MS : undefined);

/** The last hours and minutes count down. */
function Expiry({ expiry }: { expiry: string }) {
  const left = useTimeLeft(expiry, untilNextMinute);
  const region = useStateSelector(getSportsbookRegion);
  return (
    <Text color={getExpiryStyling(expiry, left).color} testID="single-reward-expiry-date">
      {getRewardExpiryString(expiry, region, { left })}
    </Text>
  );
}

/** What a reward is for and until when it can be used. */
export function RewardMetaDataText({ description, expiry }: RewardMetaDataTextProps) {
  if (!description && !expiry) return null;
  // The delimiter needs text on both sides, so with a description or an expiry alone it stays
  // empty.
  const delimiter = description && expiry ? LocalisedString('betslipRewards.expiry.expiryLabelDelimiter') : '';
  return (
    <Text
      fontSize="tinycopy"
      fontVariation="condensed"
      textTransform="uppercase"
      color="subCopy"
      testID="reward-description-expiry-container"
    >
      {`${description ?? ''}${delimiter}`}
      {expiry ? LocalisedString('betslipRewards.expiry.expiryLabel') : null}
      {expiry ? <Expiry expiry={expiry} /> : null}
    </Text>
  );
}
