import { type ReactNode, useEffect, useState } from 'react';
import { getSelectedChoicesCount } from '#/bet-builder/model/selectors/betslipSelectors';
import { getNumberOfSelectionsInBetslip } from '#/betslip/model/selectors/betslipSelectors';
import { Product } from '#/config/environment/product';
import { getCurrentProduct, selectGeolocationStatus } from '#/config/session/sessionSelectors';
import { productTokenSets } from '#/config/theme/tokens/themes';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { AnimatableView } from '#/design-system/sportsbook/motion/AnimatableView';
import type { BackgroundColor, TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';

const CONFIRMATION_IN_MS = 3000;

/** When the location badge shows: during a check, and for a moment after it has passed. */
function useGeolocationBadgeSettings() {
  const status = useStateSelector(selectGeolocationStatus);
  const [lastStatus, setLastStatus] = useState(status);
  const [isConfirming, setIsConfirming] = useState(false);
  const inProgress = status === 'Verifying';
  const verified = status === 'Verified';

  if (status !== lastStatus) {
    setLastStatus(status);
    setIsConfirming(verified);
  }
  useEffect(() => {
    if (!isConfirming) return undefined;
    const timer = setTimeout(() => setIsConfirming(false), CONFIRMATION_IN_MS);
    return () => clearTimeout(timer);
  }, [isConfirming]);

  return { present: inProgress || isConfirming, inProgress, verified };
}

const STATUS_TAG_HEIGHT = 40;

interface StatusTagProps {
  backgroundColor: BackgroundColor;
  icon: IconName;
  textColor: TextColor;
  text: string;
}

/** A pill with an icon and one line of text. */
function StatusTag({ backgroundColor, icon, textColor, text }: StatusTagProps) {
  return (
    <Row
      height={STATUS_TAG_HEIGHT}
      backgroundColor={backgroundColor}
      shadow={{ orientation: 'down', blur: 4 }}
      borderRadius={STATUS_TAG_HEIGHT / 2}
      paddingX={16}
      alignChildren="center"
      contentDistribution="space-evenly"
    >
      <Icon name={icon} size={17} fill={textColor} />
      <Text color={textColor} marginLeft="smaller" numberOfLines={1}>
        {text}
      </Text>
    </Row>
  );
}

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
function GeolocationBadgePopup({ bottomOffset = 0 }: { bottomOffset?: number }) {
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

/** In the sportsbook the location matters once there is something to bet on; the other products need it at once. */
const isLocationOfInterest = (state: RootState) =>
  getCurrentProduct(state) !== Product.SB ||
  getNumberOfSelectionsInBetslip(state) > 0 ||
  getSelectedChoicesCount(state) > 0;

export function OptionallyShowGeoComplyPopup({ bottomOffset }: { bottomOffset?: number }) {
  return useStateSelector(isLocationOfInterest) ? <GeolocationBadgePopup bottomOffset={bottomOffset} /> : null;
}
