import { Box, type BoxProps } from '../layout/Box';
import type { Space } from '../styles/styleProps';

interface ShadowCellProps extends Omit<BoxProps, 'marginBottom'> {
  /** No outline: another piece forms the card's edge. */
  borderless?: boolean;
  /** Also as a text: "12px". */
  marginBottom?: Space | `${number}px`;
}

const SHADOW = '#0000001F';
/** Pulled in at the sides: those of stacked cells would show every joint. */
const shadows = { top: `0px -2px 3px -2px ${SHADOW}`, bottom: `0px 2px 3px -1px ${SHADOW}` };

function shadowCell({ hasTop = false, hasBottom = false }) {
  const boxShadow = [hasTop && shadows.top, hasBottom && shadows.bottom].filter(Boolean).join(', ');
  const corners: BoxProps = {
    borderTopRadius: hasTop ? 'default' : 0,
    borderBottomRadius: hasBottom ? 'default' : 0,
  };
  const outline: BoxProps = {
    borderColor: 'default',
    borderLeftWidth: 1,
    borderRightWidth: 1,
    borderTopWidth: hasTop ? 1 : 0,
    borderBottomWidth: hasBottom ? 1 : 0,
  };
  return function ShadowCell({ borderless = false, marginBottom, style, ...props }: ShadowCellProps) {
    const isInPixels = typeof marginBottom === 'string' && marginBottom.endsWith('px');
    return (
      <Box
        backgroundColor="content"
        marginBottom={isInPixels ? parseFloat(marginBottom) : (marginBottom as Space)}
        {...corners}
        {...(!borderless && outline)}
        {...props}
        style={[boxShadow !== '' && { boxShadow }, style]}
      />
    );
  };
}

/** The parts of a card whose rows are drawn apart: shadow and outline run on from cell to cell. */
export const TopShadowCell = shadowCell({ hasTop: true });
export const MiddleShadowCell = shadowCell({});
export const BottomShadowCell = shadowCell({ hasBottom: true });
export const FullShadowCell = shadowCell({ hasTop: true, hasBottom: true });
