/*
 * Shows a reward as a pill with two ways to toggle it: a press on the text and the switch itself.
 * Both report to onToggleSwitch, and neither keeps a state here, so the pill shows what isSwitchOn
 * says until the parent changes it. The title and the metadata line come from their own
 * components, and a badge stands before the title if the reward's exclusivity brings one. Extra
 * children and the information icon sit between the text and the switch.
 */
import { type ReactNode, useState } from 'react';
import LocalisedString from '#/config/copy/LocalisedString';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Switch } from '#/design-system/sportsbook/inputs/Switch';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Image } from '#/design-system/talvora/layout/Image';
import type { RewardExclusivity } from '#/rewards/model/rewardKinds';
import { CTAPill, type PillProps } from './CTAPill';
import { RewardMetaDataText } from './RewardMetaDataText';
import { type RewardTitle, SingleRewardTitle } from './SingleRewardTitle';

const HEIGHT = 12;

/** Marks a reward that only some customers get. The picture keeps its proportions. */
function ExclusiveRewardBadge({ src }: { src: string }) {
  // A ratio of 1 reserves a square of 12 by 12 until the picture has loaded.
  const [aspectRatio, setAspectRatio] = useState(1);
  return (
    <Image
      src={src}
      alt={LocalisedString('betslipRewards.accessibility.rewardDrawerExclusiveRewardLogo')}
      resizeMode="contain"
      style={{ height: HEIGHT, aspectRatio, marginRight: 4, top: isAndroidDevice ? 2 : 0 }}
      onLoad={({ nativeEvent: { source } }) => {
        // Without this check a height of 0 would give a ratio that is no finite number; 36 by 12
        // gives 3, so the badge becomes 36 wide.
        if (source?.height) setAspectRatio(source.width / source.height);
      }}
    />
  );
}

interface SingleRewardCTAProps extends PillProps, RewardTitle {
  description?: string;
  expiry?: string;
  exclusivity?: RewardExclusivity;
  /**
   * The parent owns this value. If it doesn't change it after onToggleSwitch, the pill goes on
   * showing the old state.
   */
  isSwitchOn: boolean;
  /**
   * Gets the state that is wanted, not the present one: a press on the text sends the opposite of
   * isSwitchOn, and the switch sends its new value.
   */
  onToggleSwitch: (isOn: boolean) => void;
  /** Brings an icon that explains the reward. */
  onTapInfo?: () => void;
  /**
   * Stops the text, the information icon and the switch, and is passed to CTAPill too. The
   * children don't get it from here, so the caller has to disable them itself.
   */
  isDisabled?: boolean;
  accessibilityLabel: string;
  /**
   * Belongs with onTapInfo, since without that handler the icon isn't rendered.
   */
  infoButtonAccessibilityLabel?: string;
  /** More to press, before the icon that explains the reward. */
  children?: ReactNode;
}

/** The one reward that a bet can have, with the switch that applies it. */
export function SingleRewardCTA({
  value,
  title,
  tokensInUse,
  description,
  expiry,
  exclusivity,
  isSwitchOn,
  onToggleSwitch,
  onTapInfo,
  isDisabled = false,
  accessibilityLabel,
  infoButtonAccessibilityLabel,
  children,
  ...pill
}: SingleRewardCTAProps) {
  // Each step may be missing: a reward for everyone has no exclusivity, and an exclusive one may
  // have no icons. In these cases no badge is drawn.
  const badge = exclusivity?.icons?.betslipCompactBadge;
  return (
    <CTAPill {...pill} isDisabled={isDisabled}>
      <Touchable
        fill
        contentPosition="center"
        paddingY="smaller"
        hitSlop={{ top: 4, bottom: 4 }}
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        disabled={isDisabled}
        onInteraction={() => onToggleSwitch(!isSwitchOn)}
      >
        <Row alignChildren="center">
          {badge ? <ExclusiveRewardBadge src={badge} /> : null}
          <SingleRewardTitle value={value} title={title} tokensInUse={tokensInUse} />
        </Row>
        <RewardMetaDataText description={description} expiry={expiry} />
      </Touchable>
      {children}
      {onTapInfo && (
        <Touchable
          testID="info-icon-container"
          hitSlop={14}
          accessibilityRole="button"
          accessibilityLabel={infoButtonAccessibilityLabel}
          disabled={isDisabled}
          onInteraction={onTapInfo}
        >
          <Icon name="information" size={20} fill={isDisabled ? 'disabled' : 'link'} />
        </Touchable>
      )}
      <Switch
        checked={isSwitchOn}
        onValueChange={onToggleSwitch}
        look="reward"
        disabled={isDisabled}
        accessibilityLabel={title}
        testID={`${title}-toggle`}
      />
    </CTAPill>
  );
}
