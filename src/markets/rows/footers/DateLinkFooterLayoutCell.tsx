/*
 * Draws the row under a market: the state of its event on the left, then an optional stats toggle
 * and the way to the event. One hook reads the details from the store and they travel down as
 * props, while the clock and the set scores read their own. The top component decides who takes
 * the press: a button inside the row, or whatever surrounds it, which on the web is a link around
 * the whole row. The parts below must follow that decision, or a press target would sit inside
 * another.
 */
import { useState } from 'react';
import { describeCurrentSet, describeScoreline } from '#/content-components/scoreboards/homeAndLive/competitorRows';
import { GameClock } from '#/content-components/scoreboards/GameClock';
import { useHasEligibleLiveVideo } from '#/content-components/streaming/useStreamingEligibility';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative, isWeb } from '#/config/platform/platformChecks';
import { labelCase } from '#/config/theme/labelCase';
import { LiveTag } from '#/design-system/shared/tags/LiveTag';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { StreamTag } from '#/design-system/shared/tags/StreamTag';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Time } from '#/design-system/sportsbook/text/Time';
import { getSportDetails } from '#/live/model/scoreRecord';
import { createGetIsFinished } from '#/live/model/scoreSelectors';
import { Link } from '#/navigation/links/Link';
import type { RouteLink } from '#/navigation/urls/routeLink';
import { useEventURLCreator } from '#/navigation/urls/urlCreatorHooks';
import { createSelectPromosForEvent } from '#/rewards/model/promotionSelectors';
import { getCompetitionName, getEventName, getSportName } from '#/store/content/contentNames';
import {
  createGetDateTime,
  createGetEventMarketInPlay,
  createGetIsSGPAvailable,
  getEventCMSContent,
} from '#/store/content/eventSelectors';
import { getMarket } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { MARKET_FOOTER_HEIGHT } from '../../model/layout/layoutKinds';
import { expanderLogger, marketLayoutsAnalyticsHandler } from '../parts/rowLogs';
import { LiveNowMoreWagers, MoreWagersButton, MoreWagersButtonText } from './MoreWagers';
import { PromoTag } from './PromoTag';
import { SGPTag } from './SGPTag';

interface FooterProps {
  eventId: number;
  marketId: string;
  /**
   * Counts as true when left out. The raw props are passed down, so each reader applies that
   * default itself.
   */
  showLinkToEvent?: boolean;
  /** On the phone the market around it leads to the event. */
  isInLink?: boolean;
  showStatsLink?: boolean;
  expandedStats?: boolean;
  toggleStatsExpansion?(): void;
  competitors?: string;
}

/**
 * Makes a fresh set of selectors, so that footers for different events don't share one.
 */
const createFooterSelectors = () => ({
  getDateTime: createGetDateTime(),
  getIsInPlay: createGetEventMarketInPlay(),
  getIsFinished: createGetIsFinished(),
  getIsSGPAvailable: createGetIsSGPAvailable(),
  selectPromos: createSelectPromosForEvent(),
});

function useFooterDetails({ eventId, marketId }: FooterProps) {
  // The function itself is passed, not its result, so React calls it for the first render and
  // keeps that set for as long as the footer lives.
  const [selectors] = useState(createFooterSelectors);
  const event = { eventId, marketId };
  const market = useStateSelector((state) => getMarket(state, marketId));
  const record = useStateSelector((state) => getEventCMSContent(state, event));
  // The selectors inside this object are hooks too, so nothing may return before it. For dateTime,
  // a market in the store decides alone: the event's open date is used only when there is no
  // market, not when the market has no time.
  return {
    marketLevel: market?.marketLevels?.[0],
    eventTypeId: record?.eventTypeId,
    displayTime: useStateSelector((state) => selectors.getDateTime(state, event)),
    dateTime: (market ? market.marketTime : record?.openDate) ?? '',
    inPlay: useStateSelector((state) => selectors.getIsInPlay(state, event)),
    isFinished: useStateSelector((state) => selectors.getIsFinished(state, event)),
    isSGPAvailable: useStateSelector((state) => selectors.getIsSGPAvailable(state, event)),
    isLiveVideoAvailable: useHasEligibleLiveVideo(eventId),
    promoCodes: useStateSelector((state) => selectors.selectPromos(state, eventId)),
    competitionName: useStateSelector((state) => getCompetitionName(state, market?.competitionId) ?? ''),
    eventTypeName: useStateSelector((state) => getSportName(state, record?.eventTypeId) ?? ''),
  };
}

type Details = ReturnType<typeof useFooterDetails>;

/** "0 - 1 · 2ND SET 3 - 5": beside the names there is room for the points only. */
function ClockAndSets({ eventId }: { eventId: number }) {
  const eventName = useStateSelector((state) => getEventName(state, eventId));
  const details = useStateSelector((state) => getSportDetails(state, { eventId }));
  // Without sport details both texts are left out and the clock stands alone.
  const sets = details && describeScoreline(eventName, details, true);
  const games = details && describeCurrentSet(eventName, details);
  const text = { fontSize: 'smallcopy', fontVariation: 'condensed' } as const;
  // The dot is part of the score text, so it goes away with the score instead of standing loose
  // before the clock.
  return (
    <Row alignChildren="center" gap="smaller" shrink>
      {sets && <Text {...text}>{`${sets} ·`}</Text>}
      <GameClock eventId={eventId} />
      {games && <Text {...text}>{games}</Text>}
    </Row>
  );
}

const LiveDataHighLights = ({
  eventId,
  isLiveVideoAvailable,
}: Pick<Details, 'isLiveVideoAvailable'> & { eventId: number }) => (
  <Row alignChildren="center" gap="smaller" shrink>
    <LiveTag testID={`live-tag-${eventId}`} />
    {isLiveVideoAvailable && <StreamTag />}
    <ClockAndSets eventId={eventId} />
  </Row>
);

/** When the event starts, or where it stands. */
function EventStatus({
  eventId,
  inPlay,
  isFinished,
  isSGPAvailable,
  isLiveVideoAvailable,
  promoCodes,
  ...time
}: Details & { eventId: number }) {
  // The list has the game until it is renewed.
  if (isFinished) return <GameClock eventId={eventId} />;
  // In play, the live tags and the clock replace the promo tag and the start time. Before that,
  // promo, stream and time stand side by side, and an event without a display time shows no time
  // at all.
  return (
    // Read out as one, but for a tag to press.
    <Row alignChildren="center" accessible={promoCodes.length === 0} shrink>
      {isSGPAvailable && <SGPTag marginRight="smaller" />}
      {inPlay ? (
        <LiveDataHighLights eventId={eventId} isLiveVideoAvailable={isLiveVideoAvailable} />
      ) : (
        <>
          {promoCodes.length > 0 && <PromoTag codes={promoCodes} marginRight="smaller" />}
          {isLiveVideoAvailable && <StreamTag marginRight="smaller" />}
          {time.displayTime ? (
            <Column shrink>
              <Time
                dateTime={time.dateTime}
                displayTime={time.displayTime}
                fontVariation="condensed"
                fontSize="smallcopy"
                color="copy"
                lineHeight={16}
                numberOfLines={2}
                textTransform={labelCase}
              />
            </Column>
          ) : null}
        </>
      )}
    </Row>
  );
}

/**
 * Whether the stats are open is held outside: this part shows the state it is given and asks for a
 * change.
 */
function StatsToggle({ expandedStats = false, toggleStatsExpansion, eventId, ...details }: FooterProps & Details) {
  const { analytics } = useDependencies();
  const { inPlay, competitionName: competition, eventTypeName: sport } = details;
  // The label read out follows the state, since the visible words are the same whether the stats
  // are open or closed.
  const hint = QVLocalisedString(
    expandedStats
      ? 'cards.dateLinkFooter.statsLinkAccessibilityHintExpanded'
      : 'cards.dateLinkFooter.statsLinkAccessibilityHintCollapsed',
  );
  function toggle() {
    toggleStatsExpansion?.();
    // The props don't change during a press, so the state logged is the one before it: opening
    // closed stats logs false.
    expanderLogger(analytics)(expandedStats, { eventId, inPlay, competition, sport });
  }
  return (
    <Touchable
      direction="row"
      alignChildren="center"
      minWidth={52}
      height={20}
      hitSlop={12}
      marginLeft="auto"
      backgroundColor="plain"
      accessibilityRole="link"
      accessibilityLabel={hint}
      onInteraction={toggle}
    >
      <Text color="link" fontSize="smallcopy" lineHeight="tinycopy" paddingLeft="smaller" paddingRight="smallest">
        {QVLocalisedString('cards.dateLinkFooter.statsLink')}
      </Text>
      <Icon name={expandedStats ? 'arrowUp' : 'arrowDown'} size={20} fill="link" style={{ marginBottom: 1 }} />
    </Touchable>
  );
}

interface LineProps extends FooterProps, Details {
  eventUrlPayload: RouteLink;
  /** Else what stands around the words leads to the event. */
  hasOwnLink: boolean;
}

/**
 * Has three outcomes. Without a link to the event, only a game in play gets anything, namely the
 * live variant. With a link of its own it draws a button. Otherwise it draws bare words, because
 * the surroundings take the press.
 */
function FooterLink(props: LineProps) {
  const { showLinkToEvent = true, eventUrlPayload, hasOwnLink, inPlay, isLiveVideoAvailable, eventTypeId } = props;
  const { competitors, competitionName, showStatsLink } = props;
  // The short wording is for the native app with live video.
  const text = { competitors, competitionName, shouldShowShortCopy: isNative && isLiveVideoAvailable };
  if (!showLinkToEvent) {
    const link = { isLiveVideoAvailable, eventTypeId, showStatsLink, urlPayload: eventUrlPayload };
    return inPlay ? <LiveNowMoreWagers {...text} {...link} /> : null;
  }
  if (hasOwnLink) return <MoreWagersButton {...text} showStatsLink={showStatsLink} urlPayload={eventUrlPayload} />;
  return (
    <Row alignChildren="center" marginLeft="siblingSpace" height={20} accessible>
      <MoreWagersButtonText {...text} />
    </Row>
  );
}

/**
 * The toggle needs both the stats setting and a link to the event. Comparing with false keeps it
 * when showLinkToEvent is left out.
 */
const DateLinkFooterBase = (props: LineProps) => (
  <Row
    height={MARKET_FOOTER_HEIGHT}
    width="100%"
    paddingX="screenEdge"
    alignChildren="center"
    contentDistribution="space-between"
  >
    <EventStatus {...props} />
    {props.showLinkToEvent !== false && props.showStatsLink && <StatsToggle {...props} />}
    <FooterLink {...props} />
  </Row>
);

/** The line under a market: when its event starts or where it stands, and the way to all its wagers. */
export function DateLinkFooterLayoutCell(props: FooterProps) {
  const { analytics } = useDependencies();
  const details = useFooterDetails(props);
  // The address takes the first level of the market, which is undefined while the store doesn't
  // have the market.
  const eventUrlPayload = useEventURLCreator(props.eventId, details.marketLevel);
  const { showLinkToEvent = true, isInLink = false, showStatsLink = false, eventId } = props;
  // Anything else to press in the row rules out a link around it. On the web, a market with no
  // stats link and no promo codes gives false, and the whole row can be the link; a single promo
  // code makes it true, and the button leads to the event instead. In the native app the row gives
  // up its own link only when isInLink is set and neither of the others applies.
  const hasOwnLink = showStatsLink || details.promoCodes.length > 0 || (isNative && !isInLink);
  const line = <DateLinkFooterBase {...props} {...details} eventUrlPayload={eventUrlPayload} hasOwnLink={hasOwnLink} />;
  // On the phone the market around it leads to the event.
  const isLink = isWeb && showLinkToEvent && !hasOwnLink && eventUrlPayload.route !== null;
  // Reached in the native app, when the row has its own link, when no link is wanted, or when the
  // address has no route.
  if (!isLink) return line;
  const logLink = marketLayoutsAnalyticsHandler(analytics);
  return (
    <Link {...eventUrlPayload} direction="row" analyticsHandler={(href) => logLink(href, eventId, details.inPlay)}>
      {line}
    </Link>
  );
}
