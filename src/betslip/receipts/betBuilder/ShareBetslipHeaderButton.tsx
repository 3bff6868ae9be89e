/*
 * Offers a share button that is held back while the link is prepared: one flag blocks presses,
 * reports the button as busy and swaps the icon for a loader.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { Icon, Loader, Touchable } from '#/design-system/talvora';
import { GeneralShareIOS } from '#/design-system/talvora/icon/iconSet';

interface ShareBetslipHeaderButtonProps {
  share(): void;
  /** The link is being prepared. */
  shareURLLoading: boolean;
}

/**
 * The least size of 44 by 44 holds in both states, so the target doesn't shrink with its content.
 */
export const ShareBetslipHeaderButton = ({ share, shareURLLoading }: ShareBetslipHeaderButtonProps) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={LocalisedString('betReceipt.share.headerButton')}
    accessibilityState={{ disabled: shareURLLoading, busy: shareURLLoading }}
    disabled={shareURLLoading}
    alignItems="center"
    justifyContent="center"
    minHeight={44}
    minWidth={44}
    testID="share-betslip-header-button"
    onPress={share}
  >
    {shareURLLoading ? <Loader size="sm" /> : <Icon as={GeneralShareIOS} size="sm" color="contentOnDark" />}
  </Touchable>
);
