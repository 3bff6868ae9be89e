import LocalisedString from '#/config/copy/LocalisedString';
import type { TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';

interface RewardMetaDataTextProps {
  description?: string;
  /** In words or as a date. */
  expiry?: string;
  expiryColor?: TextColor;
}

/** What a reward is for and until when it can be used. */
export function RewardMetaDataText({ description, expiry, expiryColor = 'subCopy' }: RewardMetaDataTextProps) {
  if (!description && !expiry) return null;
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
      {expiry ? (
        <Text color={expiryColor} testID="single-reward-expiry-date">
          {expiry}
        </Text>
      ) : null}
    </Text>
  );
}
