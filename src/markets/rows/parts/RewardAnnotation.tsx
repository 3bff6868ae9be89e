import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { BoxStyleProps, TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { TokenIconName } from '#/design-system/talvora/icon/TokenIconName';
import { roomForText } from '#/config/theme/textScale';

export const REWARD_ANNOTATION_HEIGHT = roomForText(48);

/** A reward of the customer's that can be used on the markets above. */
export interface RewardAnnotationRecord {
  rewards: readonly { id: string; iconName: TokenIconName; remoteIconUrl?: string }[];
  copy: string;
  copyValue?: string;
  expiryDate?: string;
  expiryDateColor?: TextColor;
  openRewardSheet?(rewards: RewardAnnotationRecord['rewards'], module: string): void;
}

export type GetRewardAnnotation = (restrictions: {
  eventIds?: readonly (number | undefined)[];
  marketIds?: readonly string[];
  competitionIds?: readonly (number | string)[];
  eventTypeIds?: readonly (number | string)[];
}) => RewardAnnotationRecord | undefined;

type Place = Pick<BoxStyleProps, 'marginX' | 'height' | 'paddingTop'>;

/** Names the reward under a row of prices; a press tells more of it. */
export function RewardAnnotation({
  rewards,
  copy,
  copyValue,
  expiryDate,
  expiryDateColor = 'subCopy',
  openRewardSheet,
  height = REWARD_ANNOTATION_HEIGHT,
  ...place
}: RewardAnnotationRecord & Place) {
  return (
    <Touchable
      {...place}
      height={height}
      direction="row"
      alignChildren="center"
      gap="siblingSpace"
      effect="opacity"
      accessibilityRole="button"
      onInteraction={() => openRewardSheet?.(rewards, 'coupon')}
    >
      {rewards.map(({ id, iconName, remoteIconUrl }) => (
        <RewardIcon key={id} iconName={iconName} remoteIconUrl={remoteIconUrl} />
      ))}
      <Text shrink numberOfLines={2} fontSize="smallcopy">
        {copyValue ? <Text fontSize="smallcopy" fontVariation="bold">{`${copyValue} `}</Text> : null}
        {copy}
      </Text>
      {expiryDate ? (
        <Row marginLeft="auto">
          <Text fontSize="tinycopy" color={expiryDateColor} numberOfLines={1}>
            {QVLocalisedString('markets.rewardAnnotation.expires', { expiryDate })}
          </Text>
        </Row>
      ) : null}
    </Touchable>
  );
}
