import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { styleResolvers } from '../../styles/styleResolvers';
import { Box, type BoxProps } from '../layout/Box';
import { Scrollable } from '../layout/Scrollable';
import type { TabProps } from './Tab';

interface TabsProps extends BoxProps {
  /** `Tab` elements. */
  children?: ReactNode;
  /** The id of a tab. */
  selectedTab?: string;
  onTabSelect?: (id: string) => void;
  /** Tabs share the width. */
  equalTabs?: boolean;
  /** On a dark surface. */
  inverse?: boolean;
}

/** A row of tabs over a rule. The caller keeps which one is selected. */
export function Tabs({ children, selectedTab, onTabSelect, equalTabs = false, inverse = false, ...props }: TabsProps) {
  const look = styleResolvers.tabs({ inverse, fixedWidth: equalTabs });
  return (
    <Box position="relative" bg={look.backgroundColour} width="100%" {...props}>
      <Box px={look.containerPad}>
        {/* The selected tab's mark reaches over the rule. */}
        <Scrollable role="tablist" spacing={look.gap} pb={1} mb={-1}>
          {Children.map(children, (child) => {
            if (!isValidElement<TabProps>(child)) return null;
            const { id } = child.props;
            return (
              <Scrollable.Item role="presentation" flex={equalTabs ? '1 0 0' : undefined}>
                {cloneElement(child, {
                  active: !!id && id === selectedTab,
                  expand: equalTabs,
                  inverse,
                  onTabSelect: (selectedId: string) => onTabSelect?.(selectedId),
                })}
              </Scrollable.Item>
            );
          })}
        </Scrollable>
      </Box>
      <Box width="100%" height={look.borderHeight} bg={look.borderColour} />
    </Box>
  );
}
