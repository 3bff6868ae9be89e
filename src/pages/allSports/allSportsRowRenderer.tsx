/*
 * Maps each menu row to what is drawn for it. Headers, separators, spaces and the banner are drawn
 * directly, while links and sports both end in one component that handles the link, its navigation
 * logging and its look. A sport gets there by first being turned into the details of an in-app
 * link, with its own icon added. The section name carried by the row travels along to the
 * navigation logger.
 */
import type { ReactNode } from 'react';
import { RowDivider } from '#/design-system/sportsbook';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { QuickLink } from '#/navigation/quickLinks/QuickLink';
import { useQuickLinkCreator } from '#/navigation/quickLinks/quickLinkCreator';
import { useNavigationLogger } from '#/navigation/router/useNavigationLogger';
import { type LinkDetails, SupportedLinkTypes } from '#/store/static/linkTypes';
import { mapIdToIcon } from '#/config/sports/sportsIcons';
import { SideBarRowType, type SportRow } from '#/store/static/staticSlice';
import { AllSportsBannerImageLink } from './AllSportsBannerImageLink';
import type { SideBarRow } from './allSportsList';

interface AllSportsQuickLinkProps {
  linkDetails: LinkDetails;
  parentSection: string;
  icon?: ReactNode;
}

/**
 * Both hooks run before the early return, because React needs the same hooks in the same order on
 * each render. When the creator gives no link for the details, nothing is drawn, so callers
 * needn't check the link beforehand.
 */
function AllSportsQuickLink({ linkDetails, parentSection, icon }: AllSportsQuickLinkProps) {
  const quickLink = useQuickLinkCreator(linkDetails);
  const logNavigation = useNavigationLogger(parentSection);
  if (!quickLink) return null;
  return (
    <QuickLink
      quickLink={quickLink}
      analyticsHandler={logNavigation}
      direction="row"
      width="100%"
      minHeight={48}
      backgroundColor="content"
      alignChildren="center"
      paddingX="screenEdge"
      gap="base"
    >
      {icon}
      <Text fill fontSize="subheading">
        {quickLink.details.title}
      </Text>
      <LinkArrow color="primary" />
    </QuickLink>
  );
}

function AllSportsSportLink({ eventType, parentSection }: Pick<SportRow, 'eventType' | 'parentSection'>) {
  const { eventTypeId, mappedName, name } = eventType;
  // The sport's id serves twice, as the link's own id and as the event type it leads to. With ||
  // an empty mappedName falls back too: mappedName '' and name 'Darts' give the title 'Darts'.
  const linkDetails = {
    id: eventTypeId,
    linkType: SupportedLinkTypes.IN_APP,
    linkIdentifier: { eventTypeId, options: { title: mappedName || name } },
  };
  return (
    <AllSportsQuickLink
      linkDetails={linkDetails}
      parentSection={parentSection}
      icon={<Icon isPopularIcon name={mapIdToIcon(eventTypeId)} size={20} fill="primary" />}
    />
  );
}

/** Draws one row of the menu. */
export function allSportsRowRenderer(row: SideBarRow) {
  // There is no default case, so a new row type needs a case of its own, or the function returns
  // undefined for it. Hooks belong in the components returned here, since this is a plain
  // function.
  switch (row.rowType) {
    case SideBarRowType.HEADER:
      return (
        <Column
          borderTopWidth={1}
          borderTopColor="internal"
          backgroundColor="content"
          minHeight={40}
          contentPosition="center"
        >
          <Text fontSize="subheading" fontVariation="bold" textAlign="left" marginX="screenEdge" marginTop="small">
            {row.title}
          </Text>
        </Column>
      );
    case SideBarRowType.QUICKLINK:
      return <AllSportsQuickLink linkDetails={row.linkDetails} parentSection={row.parentSection} />;
    case SideBarRowType.QUICKLINK_SPORT:
      return <AllSportsSportLink eventType={row.eventType} parentSection={row.parentSection} />;
    case SideBarRowType.SEPARATOR:
      return (
        <Column height={1} backgroundColor="content">
          <RowDivider />
        </Column>
      );
    case SideBarRowType.SPACE:
      return <Row height={8} borderTopWidth={1} borderTopColor="internal" />;
    case SideBarRowType.BANNER_IMAGE:
      return <AllSportsBannerImageLink />;
  }
}
