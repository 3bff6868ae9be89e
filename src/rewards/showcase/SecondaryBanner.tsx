import { lazyPart } from '#/navigation/frame/lazyPart';
import { VelmoraBanner } from '../loyalty/VelmoraBanner';
import { SecondaryBannerVariant } from './secondaryBannerVariant';
import { SecondaryBannerType, type useSecondaryBanner } from './useSecondaryBanner';

const VIPOnboardingBanner = lazyPart(async () => (await import('../vip/VIPInvitation')).VIPInvitation);

interface SecondaryBannerProps extends ReturnType<typeof useSecondaryBanner> {
  /** They stand beside it. */
  hasRewardsOrBonus: boolean;
}

export function SecondaryBanner({ hasRewardsOrBonus, bannerType, isFirstRender, endInvitation }: SecondaryBannerProps) {
  switch (bannerType) {
    case SecondaryBannerType.VELMORA:
      return (
        <VelmoraBanner
          variant={hasRewardsOrBonus ? SecondaryBannerVariant.CONDENSED : SecondaryBannerVariant.FULL_WIDTH}
        />
      );
    case SecondaryBannerType.VIP:
      return (
        <VIPOnboardingBanner isCondensed={hasRewardsOrBonus} forceOpenModal={isFirstRender} onOver={endInvitation} />
      );
    default:
      return null;
  }
}
