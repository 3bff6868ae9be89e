const scrolls = /auto|scroll/;

/** Moves up and down. */
export const isList = (element: Element) =>
  element.scrollHeight > element.clientHeight + 1 && scrolls.test(getComputedStyle(element).overflowY);

/** Goes on beyond its edges to the sides. */
export const isRow = (element: Element) =>
  element.scrollWidth > element.clientWidth + 1 && scrolls.test(getComputedStyle(element).overflowX);

/** The element itself, or the nearest one around it. */
export function findAround(start: Element | null, isWanted: (element: Element) => boolean): Element | undefined {
  let element = start;
  while (element && !isWanted(element)) element = element.parentElement;
  return element ?? undefined;
}
