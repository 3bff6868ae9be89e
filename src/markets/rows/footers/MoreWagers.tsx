import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { useIsNarrowForTexts } from '#/config/theme/useIsNarrowForTexts';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Link } from '#/navigation/links/Link';
import { customPageURLCreator } from '#/navigation/urls/customPageLinks';
import type { RouteLink } from '#/navigation/urls/routeLink';
import type { InnerRouter } from '#/navigation/router/routerTypes';
import { type LinkDetails, SupportedLinkTypes } from '#/store/static/linkTypes';

interface MoreWagersProps {
  /** Whom the wagers are on, for screen readers. */
  competitors?: string;
  competitionName: string;
  shouldShowShortCopy?: boolean;
}

export function MoreWagersButtonText({ competitors, competitionName, shouldShowShortCopy }: MoreWagersProps) {
  const isNarrow = useIsNarrowForTexts();
  const hint = QVLocalisedString('cards.dateLinkFooter.moreBetsLinkAccessibilityHint', {
    competitors: competitors ?? competitionName,
  });
  return (
    <>
      <Text
        color="link"
        fontSize="smallcopy"
        paddingRight="siblingSpace"
        numberOfLines={1}
        // On the web site it stands in an anchor.
        accessibilityRole={isNative ? 'link' : undefined}
        accessibilityLabel={hint}
      >
        {QVLocalisedString(
          isNarrow || shouldShowShortCopy
            ? 'cards.dateLinkFooter.moreBetsShortLink'
            : 'cards.dateLinkFooter.moreBetsLink',
        )}
      </Text>
      <LinkArrow />
    </>
  );
}

interface MoreWagersButtonProps extends MoreWagersProps {
  showStatsLink?: boolean;
  urlPayload: RouteLink;
}

export function MoreWagersButton({ showStatsLink, urlPayload, ...text }: MoreWagersButtonProps) {
  return (
    <Link
      {...urlPayload}
      direction="row"
      alignChildren="center"
      backgroundColor="plain"
      height={20}
      hitSlop={12}
      marginLeft={showStatsLink ? 'siblingSpace' : 0}
    >
      <MoreWagersButtonText {...text} />
    </Link>
  );
}

const LIVE_GOLF_PAGE = 'pga';
export const shouldGenerateLinkForEventTypeId = (eventTypeId: number | undefined) => eventTypeId === EventTypeId.GOLF;

/** A live tournament has a page of its own, where all of its players are. */
export function getLiveNowPageLinkDetails(title: string, eventTypeId: number | undefined): LinkDetails | undefined {
  const name = title.toLowerCase();
  if (!shouldGenerateLinkForEventTypeId(eventTypeId) || !name.includes('pga') || name.includes('lpga'))
    return undefined;
  return {
    id: 0,
    linkType: SupportedLinkTypes.NAV_NODE,
    linkIdentifier: { customPageId: LIVE_GOLF_PAGE, options: { customPageId: LIVE_GOLF_PAGE, title } },
  };
}

export function checkIfCurrentPageIsLinkedCustomPage(
  router: Pick<InnerRouter, 'getState'>,
  linkDetails: LinkDetails | undefined,
): boolean {
  const state = router.getState();
  const current = state?.name === RouteNames.CUSTOM_CMS_PAGE ? state.params.customPageId : undefined;
  return current !== undefined && current === linkDetails?.linkIdentifier?.customPageId;
}

interface LiveNowMoreWagersProps extends MoreWagersProps {
  eventTypeId: number | undefined;
  showStatsLink?: boolean;
  isLiveVideoAvailable: boolean;
  urlPayload: RouteLink;
}

/** From a live event that has no page of its own to where its wagers are. */
export function LiveNowMoreWagers({
  eventTypeId,
  isLiveVideoAvailable,
  urlPayload,
  ...button
}: LiveNowMoreWagersProps) {
  const { router } = useDependencies();
  const details = getLiveNowPageLinkDetails(button.competitionName, eventTypeId);
  const isOnPage = checkIfCurrentPageIsLinkedCustomPage(router.router, details);
  const pageLink = details && !isOnPage ? customPageURLCreator(details) : undefined;
  const payload = pageLink?.route ? pageLink : urlPayload;
  if (!payload.route) return null;
  return <MoreWagersButton {...button} urlPayload={payload} shouldShowShortCopy={isNative && isLiveVideoAvailable} />;
}
