import type { AccessibilityRole } from 'react-native';
import type { SpaceToken } from '#/config/theme/tokens/themeTypes';
import { BodyText, Box, Flex, Icon, Touchable } from '#/design-system/talvora';
import { ArrowsChevronDown, ArrowsChevronRight, ArrowsChevronUp } from '#/design-system/talvora/icon/generalIcons';
import { useTheme } from '#/design-system/talvora/TalvoraProvider';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import { useExtendedTheme } from '../theme/useExtendedTheme';

export const LinkRowVariant = { DEFAULT: 'default', LINK_LIST: 'link-list' } as const;
export type LinkRowVariant = (typeof LinkRowVariant)[keyof typeof LinkRowVariant];

interface LinkRowProps {
  label: string;
  variant?: LinkRowVariant;
  onClick?: () => void;
  arrowType?: 'RIGHT' | 'DOWN' | 'UP' | 'NONE';
  accessibilityRole?: AccessibilityRole;
  showHorizontalSeparator?: boolean;
  paddingX?: SpaceToken;
  paddingY?: SpaceToken;
}

const arrows = { RIGHT: ArrowsChevronRight, DOWN: ArrowsChevronDown, UP: ArrowsChevronUp, NONE: undefined };
const useContentColor = () => colorRGB(useExtendedTheme().colors.componentOddsButtonBorder);

const Separator = ({ testID, indent }: { testID: string; indent?: SpaceToken }) => (
  <Box width="100%" pl={indent}>
    <Box borderBottomWidth="borderWidthDefault" borderColor="borderSubtle" testID={testID} />
  </Box>
);

function DefaultVariant({
  label,
  onClick,
  arrowType = 'RIGHT',
  accessibilityRole,
  showHorizontalSeparator = false,
  paddingX = 'space4',
  paddingY = 'space2',
}: LinkRowProps) {
  const contentColor = useContentColor();
  const size = useTheme().sizes.inlineTextChevronArrowSize;
  const arrow = arrows[arrowType];
  return (
    <Touchable accessibilityRole={accessibilityRole} onPress={onClick}>
      <Flex
        bg="backgroundSurface"
        align="center"
        justify="center"
        height={showHorizontalSeparator ? 50 : 49}
        gap="space05"
        px={paddingX}
        py={showHorizontalSeparator ? 'space4' : paddingY}
      >
        <BodyText color={contentColor} numberOfLines={1} textAlign="center">
          {label}
        </BodyText>
        {arrow && <Icon as={arrow} width={size} height={size} color={contentColor} testID={`${arrowType}-arrow`} />}
      </Flex>
      {showHorizontalSeparator && <Separator testID="link-row-horizontal-separator" />}
    </Touchable>
  );
}

function LinkListVariant({
  label,
  onClick,
  accessibilityRole = 'button',
  showHorizontalSeparator = false,
}: LinkRowProps) {
  const contentColor = useContentColor();
  return (
    <Touchable accessibilityRole={accessibilityRole} onPress={onClick} testID="link-list-element-touchable">
      <Flex
        width="100%"
        bg="backgroundSurface"
        p="space4"
        align="center"
        justify="space-between"
        testID="link-list-element-container"
      >
        <BodyText size="lg" color={contentColor} numberOfLines={1} flex={1} testID="link-list-element-label">
          {label}
        </BodyText>
        <Icon as={ArrowsChevronRight} color={contentColor} testID="link-list-element-chevron" />
      </Flex>
      {showHorizontalSeparator && <Separator indent="space4" testID="link-list-horizontal-separator" />}
    </Touchable>
  );
}

/** A row that leads somewhere. */
export const LinkRow = (props: LinkRowProps) =>
  props.variant === LinkRowVariant.LINK_LIST ? <LinkListVariant {...props} /> : <DefaultVariant {...props} />;
