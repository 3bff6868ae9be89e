import type { ReactNode } from 'react';
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { TokenIconName } from '#/design-system/talvora/icon/TokenIconName';

/** How a pill is pictured. */
export interface PillProps {
  icon?: TokenIconName;
  /** A drawing that the rewards service names. */
  remoteIconUrl?: string;
}

interface CTAPillProps extends PillProps {
  isDisabled?: boolean;
  children: ReactNode;
}

const HEIGHT = 41;
const DISC = 29;

/** The frame that everything has in common that the customer can add to a bet. */
export const CTAPill = ({ icon = 'GenerosityRewards', remoteIconUrl, isDisabled = false, children }: CTAPillProps) => (
  <Row
    testID="cta-pill-container"
    minHeight={HEIGHT}
    alignChildren="center"
    gap="siblingSpace"
    paddingLeft="smaller"
    paddingRight="small"
    backgroundColor="cardHighlight"
    borderColor="subtle"
    borderWidth={1}
    borderRadius={HEIGHT / 2}
    opacity={isDisabled ? 0.5 : 1}
  >
    <Circle size={DISC} testID="reward-icon-container" backgroundColor="rewardPillDisc">
      <RewardIcon iconName={icon} remoteIconUrl={remoteIconUrl} color="contentOnLight" />
    </Circle>
    {children}
  </Row>
);
