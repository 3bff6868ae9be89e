import { Column, Icon } from '#/design-system/sportsbook';
import type { TokenIconName } from '#/design-system/talvora/icon/TokenIconName';
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { generosityIconMap, giftIcon } from '#/rewards/model/rewardVocabulary';
import { getSweepstakeFlagProperties } from '#/rewards/model/sweepstakeProperties';

const SIZE = 35;

const iconNames: Readonly<Partial<Record<string, { iconName: TokenIconName }>>> = generosityIconMap;

function iconNameOf(type: string): TokenIconName {
  const sweepstake = type === 'SWEEPSTAKE' ? getSweepstakeFlagProperties() : undefined;
  return (sweepstake ?? iconNames[type] ?? giftIcon).iconName;
}

export function GenerosityAccountIcon({ type, iconUrl }: { type: string; iconUrl?: string }) {
  const circle = { width: SIZE, height: SIZE, borderRadius: SIZE / 2, overflow: 'hidden' } as const;
  if (type === 'QV_PRO') {
    return (
      <Column {...circle}>
        <Icon name="qvProDarkBackground" size={SIZE} />
      </Column>
    );
  }
  return (
    <Column {...circle} backgroundColor="accent" padding={8} alignChildren="center" contentPosition="center">
      <RewardIcon iconName={iconNameOf(type)} remoteIconUrl={iconUrl} color="contentDefault" />
    </Column>
  );
}
