import { useState } from 'react';
import { createSelector } from '@reduxjs/toolkit';
import type { CompetitionRecord } from '#/store/content/contentRecords';
import { type LinkDetails, SupportedLinkTypes } from '#/store/static/linkTypes';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { DEFAULT_ROW_HEIGHT } from '#/design-system/sportsbook/constants/rowHeights';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { useNavigationLogger } from '../router/useNavigationLogger';
import { QuickLink } from './QuickLink';
import { useQuickLinkCreator } from './quickLinkCreator';
import { QuickLinkKind } from './quickLinkRecord';
import { SelectionSourceKinds } from './selectionMaker';

/** The link to a competition's page, under the competition's name. */
const competitionToQuickLink = ({ competitionId, name }: CompetitionRecord): LinkDetails => ({
  id: competitionId,
  linkType: SupportedLinkTypes.NAV_NODE,
  linkIdentifier: { competitionId, options: { title: name } },
});

interface QuicklinkCellProps {
  layoutProps: {
    linkId?: number | string;
    competitionId?: number | string;
    /** The title of the card that holds the link; the one that ends a card has none. */
    containingSectionTitle?: string;
  };
  showTopBorder?: boolean;
  showBottomBorder?: boolean;
  /** It ends a card: its title is no larger than the card's texts. */
  isFooter?: boolean;
}

type Target = Pick<QuicklinkCellProps['layoutProps'], 'linkId' | 'competitionId'>;

/** The link that the content service has sent under that id, or the one to the competition. */
const createGetTarget = () =>
  createSelector(
    ({ cache }: RootState, { linkId }: Target) => (linkId ? cache.cmsContent.links[linkId] : undefined),
    ({ cache }: RootState, { linkId, competitionId }: Target) =>
      !linkId && competitionId ? cache.cmsContent.competitions[competitionId] : undefined,
    (link, competition) => (link as LinkDetails | undefined) ?? (competition && competitionToQuickLink(competition)),
  );

/** A row of a list that leads to another page, or adds a selection. */
export function QuicklinkCell({
  layoutProps,
  showTopBorder = false,
  showBottomBorder = false,
  isFooter = false,
}: QuicklinkCellProps) {
  const logNavigation = useNavigationLogger(layoutProps.containingSectionTitle ?? 'card_footer');
  const [getTarget] = useState(createGetTarget);
  const linkDetails = useStateSelector((state) => getTarget(state, layoutProps));
  const quickLink = useQuickLinkCreator(linkDetails);
  if (!quickLink || !linkDetails) return null;

  const isSelection = quickLink.kind === QuickLinkKind.ACTIONLINK && linkDetails.id !== 0;
  return (
    <Column height={DEFAULT_ROW_HEIGHT} backgroundColor="content">
      {showTopBorder && <RowDivider />}
      <QuickLink
        quickLink={quickLink}
        analyticsHandler={logNavigation}
        source={isSelection ? { kind: SelectionSourceKinds.QUICKLINK, linkId: linkDetails.id } : undefined}
        direction="row"
        width="100%"
        height={DEFAULT_ROW_HEIGHT - Number(showTopBorder) - Number(showBottomBorder)}
        alignChildren="center"
        contentDistribution="space-between"
        paddingX="screenEdge"
      >
        <Text shrink color="primary" fontSize={isFooter ? 'default' : 'subheading'} numberOfLines={2} maxWidth="97%">
          {quickLink.details.title}
        </Text>
        <LinkArrow color="primary" />
      </QuickLink>
      {showBottomBorder && <RowDivider fullWidth />}
    </Column>
  );
}
