/** "NFL: Futures Betting Odds"; some pages and tabs go by the title alone. */
export function pageHeaderTitle(
  title: string | undefined,
  pageId: string,
  tabName: string,
  numberOfTabs: number,
  isDefaultTab: boolean,
): string {
  if (!title) return '';
  const { SEOTitle, excludedTabs, excludedPages } = QVLocalisedString('tabs.tabNavigator');
  const isPlain = [...Object.values(excludedTabs), ...Object.values(excludedPages)].some(
    (name) => name === tabName || name === pageId,
  );
  if (isPlain) return title;
  return numberOfTabs > 1 && !isDefaultTab ? `${title}: ${tabName} ${SEOTitle}` : `${title} ${SEOTitle}`;
}
