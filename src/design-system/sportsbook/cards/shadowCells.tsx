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

interface CardCellProps extends ShadowCellProps {
  hasTop?: boolean;
  hasBottom?: boolean;
}

/** A part of a card whose rows are drawn apart: shadow and outline run on from cell to cell. */
export function CardCell({
  hasTop = false,
  hasBottom = false,
  borderless = false,
  marginBottom,
  style,
  ...props
}: CardCellProps) {
  const boxShadow = [hasTop && shadows.top, hasBottom && shadows.bottom].filter(Boolean).join(', ');
  const isInPixels = typeof marginBottom === 'string' && marginBottom.endsWith('px');
  const outline: BoxProps = {
    borderColor: 'default',
    borderLeftWidth: 1,
    borderRightWidth: 1,
    borderTopWidth: hasTop ? 1 : 0,
    borderBottomWidth: hasBottom ? 1 : 0,
  };
  return (
    <Box
      backgroundColor="content"
      marginBottom={isInPixels ? parseFloat(marginBottom) : (marginBottom as Space)}
      borderTopRadius={hasTop ? 'default' : 0}
      borderBottomRadius={hasBottom ? 'default' : 0}
      {...(!borderless && outline)}
      {...props}
      style={[boxShadow !== '' && { boxShadow }, style]}
    />
  );
}

export const TopShadowCell = (props: ShadowCellProps) => <CardCell hasTop {...props} />;
export const MiddleShadowCell = (props: ShadowCellProps) => <CardCell {...props} />;
export const BottomShadowCell = (props: ShadowCellProps) => <CardCell hasBottom {...props} />;
export const FullShadowCell = (props: ShadowCellProps) => <CardCell hasTop hasBottom {...props} />;
