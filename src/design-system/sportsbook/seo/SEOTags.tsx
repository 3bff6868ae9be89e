import { DocHeadInjector } from '#/config/theme/sportsbook/DocHeadInjector';
import { type EventMarkup, schemaMarkupOf } from './schemaMarkup';
import { getSeoTexts, type SeoRecords } from './seoRecords';

export interface SEOTagsProps {
  seoRecords?: SeoRecords;
  tabSEOId?: string;
  pageSEOId?: string;
  pageType?: string;
  /** From a placeholder of the texts to what stands in its place. */
  placeholders?: Readonly<Record<string, string | undefined>>;
  /** The games of the page. */
  schemaMarkupParams?: EventMarkup | readonly EventMarkup[];
}

/** What search engines read in the head of a web page; a phone has none. */
export function SEOTags({
  seoRecords,
  tabSEOId,
  pageSEOId,
  pageType,
  placeholders = {},
  schemaMarkupParams,
}: SEOTagsProps) {
  const { title, description } = getSeoTexts(seoRecords, tabSEOId, pageSEOId, placeholders);
  const markup = schemaMarkupOf(schemaMarkupParams);
  return (
    <DocHeadInjector>
      {title && <title>{title}</title>}
      {title && <meta property="og:title" content={title} />}
      {description && <meta name="description" content={description} />}
      {description && <meta property="og:description" content={description} />}
      {markup && (
        <script type="application/ld+json" data-page-type={pageType} dangerouslySetInnerHTML={{ __html: markup }} />
      )}
    </DocHeadInjector>
  );
}
