import { ColorRGB } from '../../styles/ColorRGB';

/** The colour that a prop means: an entry of the theme group, or the colour itself. */
export function colorOf(group: Readonly<Record<string, string>>, color: ColorRGB | string): string {
  return color instanceof ColorRGB ? color.color : (group[color] ?? color);
}
