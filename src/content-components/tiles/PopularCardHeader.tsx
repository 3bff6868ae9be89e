import type { ReactNode } from 'react';
import { BodyText, Box, Flex, HeaderText, Icon, Image } from '#/design-system/talvora';
import { ColouredIconsFlame } from '#/design-system/talvora/icon/generalIcons';

export interface PopularCardHeaderProps {
  headerIcon?: ReactNode;
  headerText?: string;
  /** How many have placed the bet, as the customer reads it. */
  socialProof?: string;
  socialProofAccessibilityLabel?: string;
  isPopular?: boolean;
  /** Of the partner whose card it is. */
  influencerImage?: { uri: string; alt: string; width: number; height: number };
  bookmark?: ReactNode;
}

const HEIGHT = 34;

/** The line on the gradient of a popular card. */
export const PopularCardHeader = ({
  headerIcon,
  headerText,
  socialProof,
  socialProofAccessibilityLabel,
  isPopular = false,
  influencerImage,
  bookmark,
}: PopularCardHeaderProps) => (
  <Flex height={HEIGHT} flexShrink={0} overflow="hidden">
    {/* Beside a long title there is no room for how many have placed the bet: that goes to a line out of sight. */}
    <Flex wrap flexGrow={1} flexShrink={1} height={HEIGHT} mx="space4" columnGap="space1">
      <Flex height={HEIGHT} align="center" gap="space1">
        {headerIcon}
        {!!headerText && (
          <HeaderText size="sm" color="contentOnDark" numberOfLines={1} flexShrink={1}>
            {headerText}
          </HeaderText>
        )}
      </Flex>
      {!!socialProof && (
        <Flex height={HEIGHT} align="center">
          {isPopular && (
            <Box pr="space1">
              <Icon as={ColouredIconsFlame} color="coreOrangeL1" testID="flame-icon" />
            </Box>
          )}
          <BodyText
            size="sm"
            color="contentOnDark"
            numberOfLines={1}
            accessibilityLabel={socialProofAccessibilityLabel}
          >
            {socialProof}
          </BodyText>
        </Flex>
      )}
    </Flex>
    {influencerImage && (
      <Box width={influencerImage.width} height={influencerImage.height} flexShrink={0} alignSelf="center" mr="space1">
        <Image
          src={influencerImage.uri}
          alt={influencerImage.alt}
          style={{ width: influencerImage.width, height: influencerImage.height }}
        />
      </Box>
    )}
    {bookmark}
  </Flex>
);
