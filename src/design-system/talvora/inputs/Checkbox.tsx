import { useState, type ReactNode } from 'react';
import { isWeb } from '#/config/platform/platformChecks';
import { tokenMappers } from '../../styles/tokenMappers';
import { GeneralRemove, GeneralTick } from '../icon/generalIcons';
import { Icon } from '../icon/Icon';
import { Box } from '../layout/Box';
import { Flex } from '../layout/Flex';
import { Touchable, type TouchableProps } from '../press/Touchable';
import { BodyText } from '../text/BodyText';
import { LabelText } from '../text/LabelText';

export interface CheckboxProps extends Omit<TouchableProps, 'children' | 'disabled'> {
  checked?: boolean;
  indeterminate?: boolean;
  disabled?: boolean;
  size?: 'lg' | 'md' | 'sm' | 'xs';
  /** The label. */
  children?: ReactNode;
  subtext?: string;
  /** Gets the new value. The caller passes it back as `checked`. */
  onChange?: (isChecked: boolean) => void;
}

const subtextSizes = { lg: 'md', md: 'md', sm: 'sm', xs: 'sm' } as const;

export function Checkbox({
  checked = false,
  indeterminate = false,
  disabled = false,
  size = 'md',
  children,
  subtext,
  onChange,
  ...props
}: CheckboxProps) {
  const [isHovered, setIsHovered] = useState(false);
  const look = tokenMappers.checkbox(size);
  const isMarked = checked || indeterminate;
  const isRoomy = size === 'lg' || size === 'md';
  const state = (isHovered && 'hover') || (disabled && 'disabled') || (isMarked && 'checked') || 'default';
  const { borderColor, background, iconColor } = look[state];
  const hover = (isOver: boolean) => isWeb && !disabled && setIsHovered(isOver);

  return (
    <Touchable
      activeOpacity={1}
      flexDirection="row"
      accessibilityRole="checkbox"
      accessibilityState={{ checked, disabled }}
      disabled={disabled}
      onHoverIn={() => hover(true)}
      onHoverOut={() => hover(false)}
      onPress={() => onChange?.(!checked)}
      {...props}
    >
      <Flex
        align="center"
        justify="center"
        flexShrink={0}
        width={look.width}
        height={look.height}
        mr={isRoomy ? 'space2' : 'space1'}
        mt={size === 'xs' ? 'space05' : 'space0'}
        overflow="hidden"
        borderRadius={size === 'xs' ? 'borderRadius010' : 'borderRadiusDefault'}
        borderWidth="borderWidthDefault"
        borderColor={borderColor}
        bg={background}
      >
        {isMarked && <Icon as={indeterminate ? GeneralRemove : GeneralTick} size="md" color={iconColor} />}
      </Flex>
      {(children !== undefined || subtext) && (
        <Box flexShrink={1}>
          {children !== undefined && (
            <BodyText
              size={size === 'xs' ? 'sm' : size}
              mt={isRoomy ? 'space025' : 'space0'}
              color={disabled ? 'contentDisabled' : 'contentDefault'}
            >
              {children}
            </BodyText>
          )}
          {subtext && (
            <LabelText size={subtextSizes[size]} color={disabled ? 'contentDisabled' : 'contentSubtle'}>
              {subtext}
            </LabelText>
          )}
        </Box>
      )}
    </Touchable>
  );
}
