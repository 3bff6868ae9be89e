import { useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { StorageKey } from '#/config/storage/storageKeys';
import { GeneralCross } from '#/design-system/talvora/icon/generalIcons';
import { Box, Flex, HeaderText, Icon, Touchable } from '#/design-system/talvora';
import type { SharedBetLeg } from '#/services/sharedBets/sharedBetsMethods';

const DISMISSED = 'false';

/** For friends who have added nothing yet, until they close it once on this device. */
function usePassTheLegTooltip(legs: readonly SharedBetLeg[]) {
  const { storage } = useDependencies();
  const [isDismissed, setIsDismissed] = useState(
    () => storage.getItem(StorageKey.PASS_THE_LEG_SHOW_TOOLTIP) === DISMISSED,
  );
  // Who has added a leg knows the way, also once they have taken it off again.
  if (!isDismissed && legs.some(({ isOwner }) => isOwner)) setIsDismissed(true);
  return {
    shouldShowTooltip: !isDismissed,
    handleDismissTooltip() {
      setIsDismissed(true);
      storage.setItem(StorageKey.PASS_THE_LEG_SHOW_TOOLTIP, DISMISSED);
    },
  };
}

/** Points at the tab above. Laid over the slip, it would cover the number of legs and the way to the betslip. */
export function PassTheLegTooltip({ legs }: { legs: readonly SharedBetLeg[] }) {
  const { shouldShowTooltip, handleDismissTooltip } = usePassTheLegTooltip(legs);
  if (!shouldShowTooltip) return null;
  return (
    <Flex direction="column" align="center" pt="space2">
      <Box
        width={0}
        height={0}
        borderLeftWidth={8}
        borderRightWidth={8}
        borderBottomWidth={8}
        borderLeftColor="transparent"
        borderRightColor="transparent"
        borderBottomColor="systemInfoBackgroundDefault"
      />
      <Flex
        align="center"
        gap="space2"
        pl="space4"
        py="space1"
        bg="systemInfoBackgroundDefault"
        borderRadius="borderRadiusDefault"
      >
        <HeaderText size="md" color="systemInfoContentOnDefault" flexShrink={1}>
          {QVLocalisedString('passTheLeg.tooltip.legSlip')}
        </HeaderText>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={QVLocalisedString('modal.closeButton.title')}
          width={44}
          height={44}
          alignItems="center"
          justifyContent="center"
          testID="tooltip-dismiss-button"
          onPress={handleDismissTooltip}
        >
          <Icon as={GeneralCross} size="sm" color="systemInfoContentOnDefault" />
        </Touchable>
      </Flex>
    </Flex>
  );
}
