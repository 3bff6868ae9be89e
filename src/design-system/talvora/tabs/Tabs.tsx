import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { styleResolvers } from '../../styles/styleResolvers';
import { Box, type BoxProps } from '../layout/Box';
import { Flex } from '../layout/Flex';
import type { TabProps } from './Tab';

export interface TabsProps extends BoxProps {
  /** `Tab` elements. */
  children?: ReactNode;
  /** The id of a tab. */
  selectedTab?: string;
  onTabSelect?: (id: string) => void;
  /** Tabs share the width. */
  equalTabs?: boolean;
  /** On a dark band. */
  inverse?: boolean;
}

/** A row of tabs over a line. The caller keeps which one is selected. */
export function Tabs({ children, selectedTab, onTabSelect, equalTabs = false, inverse = false, ...props }: TabsProps) {
  const look = styleResolvers.tabs({ inverse, fixedWidth: equalTabs });
  return (
    <Box accessibilityRole="tablist" bg={look.backgroundColour} width="100%" {...props}>
      <Flex gap={look.gap} px={look.containerPad}>
        {Children.map(children, (child) => {
          if (!isValidElement<TabProps>(child)) return null;
          const { id } = child.props;
          return cloneElement(child, {
            active: id !== undefined && id === selectedTab,
            expand: equalTabs,
            inverse,
            onPress: (pressedId: string) => onTabSelect?.(pressedId),
          });
        })}
      </Flex>
      <Box width="100%" height={look.borderHeight} bg={look.borderColour} />
    </Box>
  );
}
