/*
 * Frames a reward card: a gradient box of fixed size with a decorated strip on top and a padded
 * inner panel that holds the children. The reward's type, tags and exclusivity go to
 * getRewardsCardStyle together with the theme, and the colours and the drawing for the corner come
 * back. The strip is hidden from screen readers, so nothing may stand only there that a customer
 * needs to hear.
 */
import type { ReactNode } from 'react';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { EntitlementTag, type RewardExclusivity, type RewardOrXSellWallet } from '../model/rewardKinds';
import { getRewardsCardStyle } from './getRewardsCardStyle';
import { REWARD_CARD_EDGE, REWARD_CARD_HEADER_HEIGHT, REWARD_CARD_HEIGHT, REWARD_CARD_WIDTH } from './rewardCardSizes';

/**
 * Passed to getRewardsCardStyle with the reward, so the drawing is made for this size and not
 * scaled here.
 */
const drawingSize = { height: 36, width: 96 };
/**
 * Positions along the line from bottom left to top right: the first colour holds for the first
 * half, and the blend is finished at 88 percent.
 */
const gradientStops = [0.5, 0.88];
const logoStyle = { height: 26, width: 120 };

interface RewardsCardBorderProps {
  /**
   * The type also covers bonus wallets, which have neither of the two optional fields below.
   */
  rewardType: RewardOrXSellWallet['type'];
  /**
   * Only decides here whether the QVPRO icon is drawn in the strip; without tags it is left out.
   */
  entitlementTags?: readonly EntitlementTag[];
  exclusivity?: RewardExclusivity;
  children: ReactNode;
}

/** The frame of a reward card, in the colours of its kind or of the customers that it is for. */
export function RewardsCardBorder({ children, ...reward }: RewardsCardBorderProps) {
  const { type: themeMode, gradientCoordinates } = useStyleTheme();
  const { entitlementTags, exclusivity } = reward;
  // The rest props hold everything except the children, so a field added to the props for styling
  // reaches getRewardsCardStyle without a change here.
  const { borderColor, gradientColor, backgroundImage } = getRewardsCardStyle({ ...reward, ...drawingSize, themeMode });
  return (
    <LinearGradient
      flexShrink={0}
      width={REWARD_CARD_WIDTH}
      height={REWARD_CARD_HEIGHT}
      colors={gradientColor}
      start={gradientCoordinates.leftBottom}
      end={gradientCoordinates.rightTop}
      locations={gradientStops}
      borderWidth={1}
      borderColor={borderColor}
      borderRadius="bottomSheet"
    >
      <Row
        height={REWARD_CARD_HEADER_HEIGHT}
        alignChildren="center"
        contentPosition="center"
        gap="siblingSpace"
        aria-hidden
      >
        <Box absolute top={0} right={0}>
          {backgroundImage}
        </Box>
        {entitlementTags?.includes(EntitlementTag.QVPRO) && <Icon name="qvProDarkFrame" width={40} height={26} />}
        <Image
          src={exclusivity?.icons?.rewardCardHeaderLogo}
          alt="Exclusive Reward Logo"
          resizeMode="contain"
          style={logoStyle}
        />
      </Row>
      <Column
        fill
        marginX={REWARD_CARD_EDGE}
        marginBottom={REWARD_CARD_EDGE}
        padding="small"
        backgroundColor="content"
        borderRadius="bottomSheetInner"
      >
        {children}
      </Column>
    </LinearGradient>
  );
}
