/*
 * Draws one tab: a label, an optional smaller line below it, and a bar along the bottom edge while
 * it is active. It keeps no state of its own: a press reports the tab's id, and the caller answers
 * by setting `active`.
 */
import type { ReactNode, Ref } from 'react';
import type { View } from 'react-native';
import { styleResolvers } from '../../styles/styleResolvers';
import { Box, type BoxProps } from '../layout/Box';
import { Flex } from '../layout/Flex';
import { Touchable } from '../press/Touchable';
import { BodyText } from '../text/BodyText';

/**
 * The remaining box props go to the box around the texts, not to the touchable, so a caller's `py`
 * replaces the default padding there.
 */
export interface TabProps extends Omit<BoxProps, 'id' | 'ref'> {
  /** The label. */
  children?: ReactNode;
  id?: string;
  /** A second, smaller line. */
  description?: string;
  active?: boolean;
  /** Takes its share of the row. */
  expand?: boolean;
  /** On a dark band. */
  inverse?: boolean;
  onPress?: (id: string) => void;
  /** The column of the tab. */
  ref?: Ref<View>;
}

const INDICATOR_HEIGHT = 4;
/**
 * Longer descriptions wrap at this width instead of stretching the tab.
 */
const DESCRIPTION_WIDTH = 200;

export function Tab({
  children,
  id,
  description,
  active = false,
  expand = false,
  inverse = false,
  onPress,
  ref,
  ...props
}: TabProps) {
  const look = styleResolvers.tabs({ inverse, fixedWidth: expand, active });
  return (
    <Touchable
      activeOpacity={1}
      accessibilityRole="tab"
      accessibilityState={{ selected: active }}
      flexGrow={expand ? 1 : 0}
      onPress={() => {
        // A tab without an id ignores presses, as it has nothing to report.
        if (id) onPress?.(id);
      }}
    >
      <Flex direction="column" textAlign={expand ? 'center' : 'left'} ref={ref}>
        <Box py="space3" {...props}>
          <BodyText size="lg" strong color={look.labelColour}>
            {children}
          </BodyText>
          {description && (
            <BodyText size="sm" color={look.descriptionColour} maxWidth={DESCRIPTION_WIDTH}>
              {description}
            </BodyText>
          )}
        </Box>
      </Flex>
      {active && (
        <Box position="absolute" bottom={-1} height={INDICATOR_HEIGHT} width="100%" bg={look.activeIndicatorColour} />
      )}
    </Touchable>
  );
}
