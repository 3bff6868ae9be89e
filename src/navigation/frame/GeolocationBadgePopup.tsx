import type { ReactNode } from 'react';
import { productTokenSets } from '#/config/theme/tokens/themes';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { AnimatableView } from '#/design-system/sportsbook/motion/AnimatableView';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import { STATUS_TAG_HEIGHT, StatusTag } from './StatusTag';
import { useGeolocationBadgeSettings } from './useGeolocationBadgeSettings';

const { coreGreen, corePurpleD2 } = productTokenSets.quorvel.colors;

const looks = {
  verified: { backgroundColor: colorRGB(coreGreen), icon: 'tickCircle', copyKey: 'geoComply.popup.passed' },
  checking: { backgroundColor: colorRGB(corePurpleD2), icon: 'locationPin', copyKey: 'geoComply.popup.checking' },
} as const;

/** A line across the screen, `bottomOffset` above its end, on which the badge stands. */
function GeolocationBadgeWrapper({ bottomOffset, children }: { bottomOffset: number; children: ReactNode }) {
  return (
    <Box absolute left={0} right={0} bottom={bottomOffset} zIndex={1} interactionEnabled={false}>
      {children}
    </Box>
  );
}

/** Tells at the end of the screen that the customer's location is being checked, and then that it is fine. */
export function GeolocationBadgePopup({ bottomOffset = 0 }: { bottomOffset?: number }) {
  const { present, verified } = useGeolocationBadgeSettings();
  const { backgroundColor, icon, copyKey } = verified ? looks.verified : looks.checking;
  return (
    <GeolocationBadgeWrapper bottomOffset={bottomOffset}>
      <Column
        absolute
        left={0}
        right={0}
        bottom="screenEdge"
        alignChildren="center"
        interactionEnabled={false}
        zIndex={1}
      >
        <AnimatableView isVisible={present} translateY={STATUS_TAG_HEIGHT}>
          <StatusTag
            backgroundColor={backgroundColor}
            icon={icon}
            textColor="copyDarkBackground"
            text={QVLocalisedString(copyKey)}
          />
        </AnimatableView>
      </Column>
    </GeolocationBadgeWrapper>
  );
}
