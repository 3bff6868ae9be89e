import { Flex, HeaderText, Icon as KitIcon, Pressable } from '#/design-system/talvora';
import { ArrowsChevronDown, ArrowsChevronUp } from '#/design-system/talvora/icon/generalIcons';
import { Icon, type IconProps } from '../theme/Icon';

interface CollapsibleHeaderProps {
  title: string;
  isOpen: boolean;
  icons?: readonly IconProps[];
  onPress: () => void;
}

const MAX_ICONS = 3;
const ICON_SIZE = 20;

/** Opens and closes a section. Its owner knows which it is. */
export const CollapsibleHeader = ({ title, isOpen, icons = [], onPress }: CollapsibleHeaderProps) => (
  <Pressable
    width="100%"
    mt="space3"
    borderTopWidth="borderWidthDefault"
    borderColor="borderSubtle"
    bg="backgroundSurface"
    _pressed={{ bg: 'backgroundHover' }}
    accessibilityRole="button"
    accessibilityLabel={title}
    accessibilityState={{ expanded: isOpen }}
    onPress={() => onPress()}
  >
    <Flex p="space4" gap="space2" align="center" justify="space-between">
      <HeaderText color="contentStrong" numberOfLines={2} ellipsizeMode="tail" flexShrink={1}>
        {title}
      </HeaderText>
      <Flex align="center" gap="space2" flexShrink={0} testID="icons">
        {icons.slice(0, MAX_ICONS).map((icon, index) => (
          <Icon key={index} width={ICON_SIZE} height={ICON_SIZE} {...icon} />
        ))}
        <KitIcon as={isOpen ? ArrowsChevronUp : ArrowsChevronDown} size="md" color="contentStrong" />
      </Flex>
    </Flex>
  </Pressable>
);
