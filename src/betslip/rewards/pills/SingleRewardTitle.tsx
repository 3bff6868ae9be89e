import { Text } from '#/design-system/sportsbook/text/Text';

export interface RewardTitle {
  /** What the reward is worth. */
  value?: string;
  title: string;
  /** Of a reward that the customer has several times: how often it is in use. */
  tokensInUse?: string;
}

/** A reward's name, after its worth if it has one. */
export const SingleRewardTitle = ({ value, title, tokensInUse }: RewardTitle) => (
  <Text fontSize="smallcopy" color="contentStrong" testID="single-reward-title">
    {value ? (
      <Text fontVariation="bold" testID="single-reward-title-value">
        {`${value} `}
      </Text>
    ) : null}
    {title}
    {tokensInUse ? <Text fontSize="tinycopy">{` (${tokensInUse})`}</Text> : null}
  </Text>
);
