import { Text } from '#/design-system/sportsbook/text/Text';

/** A reward's name, after its worth if it has one. */
export const SingleRewardTitle = ({ value, title }: { value?: string; title: string }) => (
  <Text fontSize="smallcopy" color="contentStrong" testID="single-reward-title">
    {value ? (
      <Text fontVariation="bold" testID="single-reward-title-value">
        {`${value} `}
      </Text>
    ) : null}
    {title}
  </Text>
);
