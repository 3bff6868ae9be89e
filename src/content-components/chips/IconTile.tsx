import { roomForText } from '#/config/theme/textScale';
import { Box, ButtonText, Touchable } from '#/design-system/talvora';
import { Icon, type IconProps } from '../theme/Icon';

interface IconTileProps {
  label: string;
  iconProps: IconProps;
  onClick(): void;
  /** Where that leads, for browsers. */
  href?: string;
  testID?: string;
}

/** A place to go to, as a tile on a dark strip. */
export const IconTile = ({ label, iconProps, onClick, href, testID }: IconTileProps) => (
  <Touchable
    accessibilityRole="link"
    accessibilityLabel={label}
    testID={testID}
    onPress={onClick}
    href={href}
    height={60}
    minWidth={60}
    maxWidth={roomForText(90)}
    px="space2"
    alignItems="center"
    justifyContent="center"
    bg="coreWhiteTint010"
    borderTopWidth={1}
    borderColor="coreWhiteTint005"
    borderRadius="borderRadius020"
  >
    <Box height={24} minWidth={24} maxWidth={34} mt="space1" alignItems="center" justifyContent="center">
      <Icon {...iconProps} />
    </Box>
    {/* The line of text is higher than that, but not its letters. */}
    <Box maxWidth={roomForText(74)} height={roomForText(13)} m="space1">
      <ButtonText size="sm" color="contentOnDark" textAlign="center" numberOfLines={1} flexShrink={0}>
        {label}
      </ButtonText>
    </Box>
  </Touchable>
);
