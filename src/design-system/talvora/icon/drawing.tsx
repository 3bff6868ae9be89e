import { useContext } from 'react';
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { useTheme } from '../TalvoraProvider';
import { TextSurroundingsContext } from '../text/textSurroundings';
import { drawnSize } from './drawnSize';

export interface DrawingProps extends Omit<SvgProps, 'children' | 'color'> {
  color?: string;
}

export interface Shape {
  /** Lines, drawn with a round pen. */
  lines?: string;
  /** Filled areas. */
  areas?: string;
  /** Width and height of the field that the shape stands in. */
  field?: readonly [width: number, height: number];
  pen?: number;
}

/** Makes a drawing of the icon set, by default on a field of 24 by 24; it takes the colour of the text around it. */
export function drawing({ lines, areas, field = [24, 24], pen = 2 }: Shape) {
  return function Drawing({ color, style, ...props }: DrawingProps) {
    const theme = useTheme();
    const surroundings = useContext(TextSurroundingsContext);
    const ink = color ?? surroundings.color ?? theme.colors.contentDefault;
    return (
      <Svg
        viewBox={`0 0 ${field.join(' ')}`}
        fill="none"
        // On a page it would give way to a long text beside it.
        style={[{ flexShrink: 0 }, style]}
        {...props}
        {...drawnSize(field, props)}
      >
        {areas && <Path d={areas} fill={ink} fillRule="evenodd" />}
        {lines && <Path d={lines} stroke={ink} strokeWidth={pen} strokeLinecap="round" strokeLinejoin="round" />}
      </Svg>
    );
  };
}
