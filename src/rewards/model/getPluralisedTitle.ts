/** Of a group of rewards, whose name only the service knows. */
export function getPluralisedTitle(title: string | undefined): string {
  if (!title) return '';
  return title.endsWith('s') ? title : `${title}s`;
}
