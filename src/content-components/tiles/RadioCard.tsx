import { BodyText, Box, Flex, Touchable } from '#/design-system/talvora';
import { RadioMark } from '#/design-system/talvora/inputs/RadioMark';
import type { TokenIconName } from '#/design-system/talvora/icon/TokenIconName';
import { TalvoraIcon } from '#/design-system/shared/icons/TalvoraIcon';

interface RadioCardProps {
  selected: boolean;
  onInteraction: () => void;
  heading: string;
  /** A longer heading is cut. */
  headingLines?: number;
  description: string;
  /** Empty when the choice stays open. */
  expiryString: string;
  icon: TokenIconName;
  disabled?: boolean;
}

/** One of several choices, such as a reward, on a card of its own. */
export const RadioCard = ({
  selected,
  onInteraction,
  heading,
  headingLines = 1,
  description,
  expiryString,
  icon,
  disabled = false,
}: RadioCardProps) => (
  <Touchable
    accessibilityRole="radio"
    accessibilityState={{ checked: selected, disabled }}
    disabled={disabled}
    borderRadius="borderRadius030"
    borderStyle="solid"
    borderWidth="borderWidthDefault"
    borderColor={selected && !disabled ? 'borderActive' : 'borderDefault'}
    bg="backgroundSurface"
    p="space3"
    onPress={onInteraction}
  >
    <Flex align="center" gap="space3">
      <RadioMark size="md" selected={selected} disabled={disabled} />
      <Box flex={1} gap="space05">
        <BodyText strong numberOfLines={headingLines} color={disabled ? 'contentDisabled' : 'contentStrong'}>
          {heading}
        </BodyText>
        <BodyText size="sm" color={disabled ? 'contentDisabled' : 'contentDefault'}>
          {description}
        </BodyText>
        {expiryString !== '' && (
          <BodyText size="sm" color={disabled ? 'contentDisabled' : 'contentSubtle'}>
            {expiryString}
          </BodyText>
        )}
      </Box>
      <TalvoraIcon iconName={icon} size="lg" color={disabled ? 'contentDisabled' : 'contentLink'} />
    </Flex>
  </Touchable>
);
