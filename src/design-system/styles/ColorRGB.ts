/** A colour as it stands: style props draw it unchanged and never look it up as a name. */
export class ColorRGB {
  constructor(readonly color: string) {}
}

export const colorRGB = (color: string) => new ColorRGB(color);
