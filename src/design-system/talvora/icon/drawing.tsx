import { useContext } from 'react';
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { useTheme } from '../TalvoraProvider';
import { TextSurroundingsContext } from '../text/textSurroundings';

export interface DrawingProps extends Omit<SvgProps, 'children' | 'color'> {
  color?: string;
}

interface Shape {
  /** Lines, drawn with a round pen. */
  lines?: string;
  /** Filled areas. */
  areas?: string;
}

/** Makes a drawing of the icon set, on a field of 24 by 24; it takes the colour of the text around it. */
export function drawing({ lines, areas }: Shape) {
  return function Drawing({ color, width = 24, height = 24, ...props }: DrawingProps) {
    const theme = useTheme();
    const surroundings = useContext(TextSurroundingsContext);
    const ink = color ?? surroundings.color ?? theme.colors.contentDefault;
    return (
      <Svg width={width} height={height} viewBox="0 0 24 24" fill="none" {...props}>
        {areas && <Path d={areas} fill={ink} fillRule="evenodd" />}
        {lines && <Path d={lines} stroke={ink} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />}
      </Svg>
    );
  };
}
