/** From and until which range a component is shown or hidden, by name. */
export interface Visibility {
  visibleFrom?: string;
  visibleUntil?: string;
  hiddenFrom?: string;
  hiddenUntil?: string;
}

/** The display value of each range; without a limit the value itself. */
export function resolveResponsiveDisplay<Display>(
  { visibleFrom, visibleUntil, hiddenFrom, hiddenUntil }: Visibility,
  display: Display,
  names: readonly string[],
): Display | (Display | 'none')[] {
  if (!visibleFrom && !visibleUntil && !hiddenFrom && !hiddenUntil) return display;
  const positionOf = (name: string | undefined, otherwise: number) => {
    const position = name === undefined ? -1 : names.indexOf(name);
    return position < 0 ? otherwise : position;
  };
  const firstVisible = positionOf(visibleFrom, 0);
  const lastVisible = positionOf(visibleUntil, names.length - 1);
  const firstHidden = positionOf(hiddenFrom, names.length);
  const lastHidden = positionOf(hiddenUntil, -1);
  return names.map((_name, position) => {
    const isVisible = firstVisible <= position && position <= lastVisible;
    return isVisible && position < firstHidden && position > lastHidden ? display : 'none';
  });
}
