/*
 * Draws a full-width list entry whose label takes all the room the chevron leaves and is cut at
 * one line. The separator is inset at the left only, by the same space as the label, and runs on
 * to the right edge.
 */
import { BodyText, Box, Flex, Icon, Touchable } from '#/design-system/talvora';
import { ArrowsChevronRight } from '#/design-system/talvora/icon/generalIcons';
import type { DefaultVariantProps } from './DefaultVariant';

/**
 * Arrow type and paddings are left out because they are fixed here: LinkRow may still pass them
 * on, but they have no effect.
 */
type LinkListVariantProps = Pick<
  DefaultVariantProps,
  'label' | 'onClick' | 'href' | 'accessibilityRole' | 'showHorizontalSeparator' | 'contentColor'
>;

/** An entry of a list: the label at one end, a chevron at the other. */
export const LinkListVariant = ({
  label,
  onClick,
  href,
  accessibilityRole = 'button',
  showHorizontalSeparator = false,
  contentColor,
}: LinkListVariantProps) => (
  <Touchable accessibilityRole={accessibilityRole} onPress={onClick} href={href} testID="link-list-element-touchable">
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
    {showHorizontalSeparator && (
      <Box
        ml="space4"
        borderBottomWidth="borderWidthDefault"
        borderColor="borderSubtle"
        testID="link-list-horizontal-separator"
      />
    )}
  </Touchable>
);
