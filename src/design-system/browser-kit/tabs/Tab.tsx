import type { ReactNode, Ref } from 'react';
import { styleResolvers } from '../../styles/styleResolvers';
import { PlainButton } from '../buttons/PlainButton';
import { Box, type BoxProps } from '../layout/Box';
import { Flex } from '../layout/Flex';
import { BodyText } from '../text/texts';
import { useHover } from '../useHover';

export interface TabProps extends Omit<BoxProps, 'id'> {
  id?: string;
  /** The label. */
  children?: ReactNode;
  /** A second, smaller line. */
  description?: string;
  active?: boolean;
  /** Takes its share of the row. */
  expand?: boolean;
  /** On a dark surface. */
  inverse?: boolean;
  onTabSelect?: (id: string) => void;
  /** The column of the tab. */
  ref?: Ref<HTMLElement>;
}

const INDICATOR_HEIGHT = 4;
const DESCRIPTION_WIDTH = 200;

/** One tab. The browser turns the keys Enter and Space into a click. */
export function Tab({
  id,
  children,
  description,
  active = false,
  expand = false,
  inverse = false,
  onTabSelect,
  ref,
  ...props
}: TabProps) {
  const { isHovered, hoverHandlers } = useHover();
  const look = styleResolvers.tabs({ inverse, fixedWidth: expand, active, hovered: isHovered });
  return (
    <Flex
      ref={ref}
      direction="column"
      position="relative"
      height="100%"
      flex={expand ? 1 : undefined}
      {...hoverHandlers}
    >
      <PlainButton
        role="tab"
        aria-selected={active}
        px={look.labelPad}
        bg={look.backgroundColour}
        textAlign={expand ? 'center' : 'left'}
        onClick={() => {
          if (id) onTabSelect?.(id);
        }}
        {...props}
      >
        <Flex direction="column" align={expand ? 'center' : 'start'} py="space3">
          <Flex gap="space1" css={{ whiteSpace: 'nowrap' }}>
            <BodyText size="lg" strong color={look.labelColour}>
              {children}
            </BodyText>
          </Flex>
          {description && (
            <BodyText size="sm" color={look.descriptionColour} maxWidth={DESCRIPTION_WIDTH}>
              {description}
            </BodyText>
          )}
        </Flex>
      </PlainButton>
      {(active || isHovered) && (
        <Box
          aria-hidden
          position="absolute"
          bottom={-1}
          width="100%"
          height={INDICATOR_HEIGHT}
          bg={look.activeIndicatorColour}
          css={{ pointerEvents: 'none' }}
        />
      )}
    </Flex>
  );
}
