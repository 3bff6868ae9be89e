/** A colour as it stands: style props draw it unchanged and never look it up as a name. */
export class ColorRGB {
  constructor(readonly color: string) {}
}

/** For colours that services send, and for those that a component has taken from the theme itself. */
export const colorRGB = (color: string) => new ColorRGB(color);

/** What a colour prop takes beside the names of its theme group. */
export type RawColor = ColorRGB | `#${string}` | 'transparent';
