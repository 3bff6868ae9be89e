import type { ComponentType, ReactNode } from 'react';
import Svg, { type SvgProps } from 'react-native-svg';
import type { SportsbookTheme } from '#/config/theme/sportsbook/sportsbookTheme';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { drawing, type DrawingProps, type Shape } from '../../talvora/icon/drawing';
import { drawnSize } from '../../talvora/icon/drawnSize';

export interface IconDrawingProps extends Omit<SvgProps, 'children' | 'color' | 'fill'> {
  fill?: string;
  /** For the drawings that have more than one look. */
  variant?: string;
}
export type IconDrawing = ComponentType<IconDrawingProps>;

/** A drawing of the token kit, in the colours of the sportsbook theme. */
export function fromTokenKit(Drawing: ComponentType<DrawingProps>): IconDrawing {
  return function TokenKitDrawing({ fill, variant: _variant, ...props }) {
    const { textColors } = useStyleTheme();
    return <Drawing {...props} color={fill ?? textColors.copy} />;
  };
}

/** A drawing in one colour. */
export const glyph = (shape: Shape) => fromTokenKit(drawing(shape));

/** A picture of several colours; `fill` is there for the part of it that takes a colour. */
export function picture(
  field: readonly [width: number, height: number],
  draw: (theme: SportsbookTheme, fill: string | undefined, variant: string | undefined) => ReactNode,
): IconDrawing {
  return function Picture({ fill, variant, ...props }) {
    const theme = useStyleTheme();
    return (
      <Svg viewBox={`0 0 ${field.join(' ')}`} fill="none" {...props} {...drawnSize(field, props)}>
        {draw(theme, fill, variant)}
      </Svg>
    );
  };
}
