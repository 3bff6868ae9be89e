/*
 * Draws a small circled icon for the sport or competition that a reward is limited to, or nothing.
 * The reward's `icon` data first becomes an icon name through a lookup, and a cross-sell wallet, a
 * missing `icon` or a name that can't be found ends in `null`, so the parent can render this
 * without checking first.
 */
import { mapIdToIcon } from '#/config/sports/sportsIcons';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { isGenerosityXSellWallet, type Reward, type RewardOrXSellWallet } from '../model/rewardKinds';
import { RewardSportCompetitionIconType } from '../model/rewardVocabulary';

/**
 * Keys must match `competitionName` exactly, capitals included: 'NFL' finds an icon, 'nfl'
 * doesn't. `Partial` makes the type admit a miss.
 */
const competitionMap: Readonly<Partial<Record<string, IconName>>> = {
  NFL: 'nfl',
  NBA: 'nba',
  WNBA: 'wnba',
  MLB: 'mlb',
  NHL: 'nhl',
};

function getSportCompetitionIcon({ type, eventTypeId, competitionName }: NonNullable<Reward['icon']>) {
  if (type === RewardSportCompetitionIconType.COMPETITION) return competitionMap[competitionName ?? ''];
  const icon = type === RewardSportCompetitionIconType.SPORT ? mapIdToIcon(eventTypeId ?? 0) : undefined;
  // The brand stands for sports that the app doesn't know.
  return icon === 'quorvelLogo' ? undefined : icon;
}

interface RewardsRestrictionIconProps {
  reward: RewardOrXSellWallet;
  iconSize?: number;
  containerSize?: number;
}

/** The sport or competition that a reward is for, half behind the circle that follows. */
export function RewardsRestrictionIcon({ reward, iconSize = 16, containerSize = 24 }: RewardsRestrictionIconProps) {
  // The wallet check has to come first, because it narrows `reward` to a type that has `icon`.
  if (isGenerosityXSellWallet(reward) || !reward.icon) return null;
  const name = getSportCompetitionIcon(reward.icon);
  if (!name) return null;
  return (
    <Column width={0.7 * containerSize} zIndex={1}>
      <Circle size={containerSize} borderWidth={1} borderColor="generosityCore" backgroundColor="plain">
        <Icon isPopularIcon name={name} size={iconSize} fill="contentStrong" />
      </Circle>
    </Column>
  );
}
