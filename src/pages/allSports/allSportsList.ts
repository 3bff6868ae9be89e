/*
 * Turns the sports and links it is given into one flat list of typed rows, each with a key, for a
 * renderer to draw one by one. Rows are added in display order: banner, header and sports, space,
 * header and quick links, closing space. A section whose input is empty adds nothing, not even its
 * header.
 */
import type { LinkDetails } from '#/store/static/linkTypes';
import { SideBarRowType, type SportRow } from '#/store/static/staticSlice';

interface QuickLinkRow {
  rowType: typeof SideBarRowType.QUICKLINK;
  key: string;
  linkDetails: LinkDetails;
  parentSection: string;
}

/** One row of the menu. */
export type SideBarRow =
  | SportRow
  | QuickLinkRow
  | { rowType: typeof SideBarRowType.HEADER; key: string; title: string }
  | {
      rowType: typeof SideBarRowType.BANNER_IMAGE | typeof SideBarRowType.SEPARATOR | typeof SideBarRowType.SPACE;
      key: string;
    };

/**
 * Links carry no rowType, so its presence alone tells a sport from a link; giving links such a
 * field would break the split.
 */
const isSportRow = (entry: SportRow | LinkDetails): entry is SportRow => 'rowType' in entry;

/**
 * The section is part of the key, so a link listed in both sections gets two different keys as
 * long as the section titles differ.
 */
const toQuicklink = (linkDetails: LinkDetails, parentSection: string): QuickLinkRow => ({
  rowType: SideBarRowType.QUICKLINK,
  key: `${parentSection}-${linkDetails.key ?? linkDetails.id}`,
  linkDetails,
  parentSection,
});

/** A divider after each row but the last. */
const separate = (rows: readonly (readonly [row: SideBarRow, separatorKey: string])[]): SideBarRow[] =>
  rows.flatMap(([row, key], index) =>
    index < rows.length - 1 ? [row, { rowType: SideBarRowType.SEPARATOR, key }] : [row],
  );

/** The menu of all sports: its banner, the sports, then other links. */
export function buildAllSportsListContent(
  sports: readonly (SportRow | LinkDetails)[],
  hasBanner: boolean,
  quickLinks: readonly LinkDetails[] = [],
): SideBarRow[] {
  const rows: SideBarRow[] = hasBanner ? [{ rowType: SideBarRowType.BANNER_IMAGE, key: 'banner-image' }] : [];
  if (sports.length > 0) {
    const title = QVLocalisedString('sidebar.allSports.title');
    const sportRows = sports.map((entry) => {
      const id = isSportRow(entry) ? entry.eventType.eventTypeId : (entry.key ?? '');
      const row = isSportRow(entry) ? entry : toQuicklink(entry, title.toLowerCase());
      return [row, `allsports-separator-${id}`] as const;
    });
    // Three sports give six rows here: the header, then sport, separator, sport, separator, sport.
    rows.push({ rowType: SideBarRowType.HEADER, key: 'header-allsports', title }, ...separate(sportRows));
  }
  if (quickLinks.length > 0) {
    const title = QVLocalisedString('sidebar.quickLinks.title');
    const linkRows = quickLinks.map(
      (link) => [toQuicklink(link, title.toLowerCase()), `quickLinks-separator-${link.id}`] as const,
    );
    rows.push(
      { rowType: SideBarRowType.SPACE, key: 'space-3' },
      { rowType: SideBarRowType.HEADER, key: 'header-quickLinks', title },
      ...separate(linkRows),
    );
  }
  // The closing space is added only below something, so no input at all gives an empty list rather
  // than a lone gap.
  return rows.length > 0 ? [...rows, { rowType: SideBarRowType.SPACE, key: 'space-4' }] : [];
}
