/*
 * Shows a picture with a text and an info button on it, above a bar with icon, title and
 * navigation sign. The info button and the bar are siblings rather than nested, so a press on one
 * does not run the other's handler. Spare height goes to the bar, since the picture's is fixed.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { BodyText, Box, Flex, HeaderText, Icon as KitIcon, Image, Touchable } from '#/design-system/talvora';
import type { DrawingProps } from '#/design-system/talvora/icon/drawing';
import { FeedbackInformationCircle } from '#/design-system/talvora/icon/generalIcons';
import { LinearGradient } from '../frames/LinearGradient';
import { Icon, type IconProps } from '../theme/Icon';
import { useExtendedTheme } from '../theme/useExtendedTheme';

export interface ContentCardWithLinkProps {
  /**
   * Shown whole, not cropped; the navy ground fills what it leaves free.
   */
  backgroundImage: string;
  /** Stands on the picture. */
  description: string;
  /**
   * Called without the press event, as is `onClick`.
   */
  onInfoClick: () => void;
  icon: IconProps;
  /**
   * Names the bar for screen readers and, with the localised suffix, the info button.
   */
  displayTitle: string;
  navigationIcon: ComponentType<DrawingProps>;
  onClick: () => void;
}

const PICTURE_HEIGHT = 160;
/**
 * Size of the slot and of the icon in it; set after the spread of `icon`, so it wins over a width
 * or height given there.
 */
const ICON_SIZE = 32;
/**
 * Not the drawn size, which comes from the "md" icon and its padding; it only tells `touchSlop`
 * how much to add, so keep it in step with those.
 */
const INFO_BUTTON_SIZE = 36;

/**
 * Start and end as fractions of the box: x stays 0 while y runs from 0 to 1, from the top edge to
 * the bottom.
 */
const downwards = [
  { x: 0, y: 0 },
  { x: 0, y: 1 },
] as const;

/** A picture over a bar that leads to what it shows. */
export function ContentCardWithLink({
  backgroundImage,
  description,
  onInfoClick,
  icon,
  displayTitle,
  navigationIcon,
  onClick,
}: ContentCardWithLinkProps) {
  // Two stops of the shade, which starts transparent and is darkest at the bottom, where the text
  // stands.
  const { coreBlackTint060, coreBlackTint080 } = useExtendedTheme().colors;
  // Later children lie over earlier ones: picture, then shade and text, then info button. The
  // large top padding of the text gives the shade room to fade in. In the bar, `minWidth={0}` lets
  // a long title wrap instead of pushing the navigation sign out.
  return (
    <Box width="100%" flexGrow={1} testID="content-card-container">
      <Box
        height={PICTURE_HEIGHT}
        justifyContent="flex-end"
        overflow="hidden"
        borderTopLeftRadius="borderRadius040"
        borderTopRightRadius="borderRadius040"
        bg="coreNavyD2"
      >
        <Image src={backgroundImage} resizeMode="contain" style={StyleSheet.absoluteFill} />
        <Box px="space3" pt="space8" pb="space3">
          {/* White texts are read on light pictures, too. */}
          <LinearGradient
            gradientColors={['#00000000', coreBlackTint060, coreBlackTint080]}
            gradientCoordinates={downwards}
            style={StyleSheet.absoluteFill}
          />
          <HeaderText color="contentOnDark">{description}</HeaderText>
        </Box>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={QVLocalisedString('accessibility.informationWithPrefix', { prefixText: displayTitle })}
          position="absolute"
          top={0}
          left={0}
          m="space3"
          p="space2"
          borderRadius="borderRadiusCircle"
          bg="coreBlackTint060"
          hitSlop={touchSlop(INFO_BUTTON_SIZE, INFO_BUTTON_SIZE)}
          testID="content-card-info-button"
          onPress={() => onInfoClick()}
        >
          <KitIcon as={FeedbackInformationCircle} size="md" color="contentOnDark" />
        </Touchable>
      </Box>
      <Touchable
        accessibilityRole="link"
        accessibilityLabel={displayTitle}
        flexGrow={1}
        testID="content-card-navigation-button"
        onPress={() => onClick()}
      >
        <Flex
          flexGrow={1}
          align="center"
          p="space3"
          borderBottomLeftRadius="borderRadius040"
          borderBottomRightRadius="borderRadius040"
          bg="backgroundLayer"
          boxShadow="elevationsBottomLow"
        >
          <Box width={ICON_SIZE} height={ICON_SIZE} flexShrink={0} alignItems="center" justifyContent="center">
            <Icon {...icon} width={ICON_SIZE} height={ICON_SIZE} />
          </Box>
          <BodyText strong flex={1} minWidth={0} pl="space3" color="contentStrong">
            {displayTitle}
          </BodyText>
          <KitIcon as={navigationIcon} color="contentLink" />
        </Flex>
      </Touchable>
    </Box>
  );
}
