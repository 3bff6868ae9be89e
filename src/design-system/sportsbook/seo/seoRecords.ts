/** The texts that the content service holds for search engines, of a page or of one of its tabs. */
export interface SeoRecord {
  title?: string;
  description?: string;
  footer?: string;
}
export type SeoRecords = Readonly<Record<string, SeoRecord | undefined>>;

/** The tab's own text wins over the page's. */
function findSeoText(
  part: keyof SeoRecord,
  records: SeoRecords | undefined,
  tabSEOId: string | undefined,
  pageSEOId: string | undefined,
): string | undefined {
  return (tabSEOId && records?.[tabSEOId]?.[part]) || (pageSEOId && records?.[pageSEOId]?.[part]) || undefined;
}

/** The footer text of the tab or the page; nothing when neither has one. */
export function getSeoTextToDisplay(seoRecords?: SeoRecords, tabSEOId?: string, pageSEOId?: string) {
  return findSeoText('footer', seoRecords, tabSEOId, pageSEOId);
}

/** Title and description of a page, with every placeholder replaced by its text. */
export function getSeoTexts(
  seoRecords: SeoRecords | undefined,
  tabSEOId: string | undefined,
  pageSEOId: string | undefined,
  placeholders: Readonly<Record<string, string | undefined>>,
) {
  const fill = (text: string | undefined) =>
    Object.entries(placeholders).reduce((filled, [token, value]) => filled?.replaceAll(token, () => value ?? ''), text);
  return {
    title: fill(findSeoText('title', seoRecords, tabSEOId, pageSEOId)),
    description: fill(findSeoText('description', seoRecords, tabSEOId, pageSEOId)),
  };
}
