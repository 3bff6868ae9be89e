/*
 * Draws a rounded button with a title, an optional icon and a counter, either as one tab among
 * several or as a toggle for something that opens and closes. The caller owns the selection; the
 * only state here is whether the pointer is over the pill.
 */
import { useState } from 'react';
import { roomForText } from '#/config/theme/textScale';
import { Counter } from '#/design-system/sportsbook/buttons/Counter';
import { tabCounter } from '#/design-system/sportsbook/buttons/tabCounter';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';

interface PillProps {
  id: string;
  title: string;
  isSelected: boolean;
  onPress(): void;
  /** It stands for something that can be shown and hidden, not for one of several pages. */
  isToggleable?: boolean;
  icon?: IconName;
  nNotifications?: number;
  /** Takes a share of the free width. */
  fill?: boolean;
}

/** One of the ways to look at a game. */
export function Pill({
  id,
  title,
  isSelected,
  onPress,
  isToggleable = false,
  icon,
  nNotifications,
  fill = false,
}: PillProps) {
  const [isHovered, setIsHovered] = useState(false);
  // Undefined gives a resting tab no background of its own, while a resting toggle still has one.
  // Selection and hovering share a colour, so only the font weight tells a hovered pill from a
  // selected one.
  const restingColor = isToggleable ? 'eventHeaderPillInactiveColor' : undefined;
  // A toggle without fill may not shrink; a tab may, and its title stays on one line. Assistive
  // technology gets "expanded" for a toggle and "selected" for a tab. The touch area is at least
  // 44 high, although the coloured Row inside is sized from 28.
  return (
    <Touchable
      effect="opacity"
      shrink={fill || !isToggleable}
      grow={fill}
      minHeight={44}
      contentPosition="center"
      paddingX="smaller"
      accessibilityRole={isToggleable ? 'button' : 'tab'}
      accessibilityLabel={title}
      accessibilityState={isToggleable ? { expanded: isSelected } : { selected: isSelected }}
      testID={`pill-${id}`}
      onMouseOver={() => setIsHovered(true)}
      onMouseOut={() => setIsHovered(false)}
      onInteraction={onPress}
    >
      <Row
        alignChildren="center"
        contentPosition="center"
        gap="smaller"
        paddingX={isToggleable ? 'siblingSpace' : 'base'}
        height={roomForText(28)}
        borderRadius={100}
        backgroundColor={isSelected || isHovered ? 'pillsSelectedEventPage' : restingColor}
      >
        {icon && <Icon name={icon} size={14} fill="copyDarkBackground" testID={`pill-icon-${icon}`} />}
        <Text
          shrink
          color="copyDarkBackground"
          fontVariation={isSelected ? '700' : '400'}
          lineHeight="default"
          textAlign="center"
          numberOfLines={1}
        >
          {title}
        </Text>
        <Counter counter={tabCounter(nNotifications)} />
      </Row>
    </Touchable>
  );
}
