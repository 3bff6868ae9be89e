/*
 * Draws a card for one game, with two logos and either a countdown or the live score between them,
 * that opens the game's page when pressed. `inPlay` chooses the strip's words and colour as well
 * as the middle part; the countdown doesn't turn the card live when it runs out. Before the game a
 * timer rewrites the text from `startTime`, and during it the score comes from the store by
 * `eventId`.
 */
import { useEffect, useState } from 'react';
import { EventCategories, EventLabel, EventNames, ModuleNames } from '#/analytics';
import { GameClock } from '#/content-components/scoreboards/GameClock';
import { SportDetailsType } from '#/live/model/liveVocabulary';
import { getSportDetails } from '#/live/model/scoreRecord';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { createCountDownString } from '#/config/dates/countdowns';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { ProminentBannerRow } from '#/markets/model/rows/contentRows';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useEventURLCreator } from '#/navigation/urls/urlCreatorHooks';
import { useStateSelector } from '#/store/useStateSelector';

const STRIP_HEIGHT = 26;
/**
 * The strip takes 26 of it, which leaves 74 for the logos of 60.
 */
export const PROMINENT_CARD_HEIGHT = 100;
const LOGO_SIZE = 60;
/**
 * Wider than the logo by 5 on either side.
 */
const LOGO_CELL_WIDTH = 70;

/** Keeps its place, also where the team has none. */
const Logo = ({ src }: { src: string }) => (
  <Box width={LOGO_CELL_WIDTH} alignChildren="center">
    <Image src={src} resizeMode="contain" style={{ width: LOGO_SIZE, height: LOGO_SIZE }} />
  </Box>
);

function CountDownTimer({ startTime }: { startTime: string }) {
  const region = useStateSelector(getSportsbookRegion);
  // Worked out for the first render too, or the text would be missing until the first tick a
  // second later.
  const [text, setText] = useState(() => createCountDownString(startTime, region));
  useEffect(() => {
    // A tick works the time out from `startTime` anew instead of taking a second off the last
    // text, so late ticks don't add up to an error.
    const timer = setInterval(() => setText(createCountDownString(startTime, region)), 1000);
    // A new `startTime` or region starts another timer. Without this the old one would go on
    // writing its own text in between, and a timer would run on after the card has gone.
    return () => clearInterval(timer);
  }, [startTime, region]);
  return (
    <Text color="copyDarkBackground" fontVariation="bold">
      {text}
    </Text>
  );
}

const ProminentCardPreLive = ({ startTime }: { startTime: string }) => (
  <>
    <Text color="prominentPreLiveText" fontSize="smallcopy" textTransform="uppercase">
      {QVLocalisedString('prominentCard.startsIn')}
    </Text>
    <CountDownTimer startTime={startTime} />
  </>
);

/**
 * The middle of a live card. A sport other than American football, or a game whose details aren't
 * in the store, has nothing here; the column around it still keeps its least width of 80, so the
 * logos stay apart.
 */
function ProminentCardLive({ eventId }: { eventId: number }) {
  const details = useStateSelector((state) => getSportDetails(state, { eventId }));
  if (details?.kind !== SportDetailsType.AMERICANFOOTBALL) return null;
  // Anything but text is dropped, as an object among the children of `Text` would break the
  // render.
  const situation = typeof details.situation === 'string' ? details.situation : undefined;
  // A score of 0 is shown as 0, since `??` replaces just null and undefined; one that isn't known
  // leaves its place blank.
  const score = (side: typeof details.home) => (
    <Text color="copyDarkBackground" fontSize="prominentCopy" fontVariation="700">
      {String(side?.score ?? '')}
    </Text>
  );
  // Away stands on the left and home on the right, so whoever fills the row has to give the away
  // team's logo as `leftLogo`.
  return (
    <Row alignChildren="center" gap="siblingSpace">
      {score(details.away)}
      <Column alignChildren="center" style={{ maxWidth: 100 }}>
        {/* In whole words the quarter would leave no room for the time. */}
        <GameClock
          eventId={eventId}
          sportDetails={details}
          abbr
          gameClockCenterAlign
          color="copyDarkBackground"
          fontSize="default"
          fontVariation="700"
        />
        {situation ? (
          <Text color="copyDarkBackground" fontSize="tinycopy" textTransform="uppercase" numberOfLines={1}>
            {situation}
          </Text>
        ) : null}
      </Column>
      {score(details.home)}
    </Row>
  );
}

type ProminentCardProps = Omit<ProminentBannerRow, 'type' | 'id' | 'pillId'>;

/** A game that stands above the others. */
export function ProminentCard({ leftLogo, rightLogo, startTime, inPlay, eventId }: ProminentCardProps) {
  const { analytics } = useDependencies();
  const { navigate } = useNavigation();
  const { parameters } = useEventURLCreator(eventId);
  function openEvent() {
    // Without `parameters` there is nowhere to go, so the press is neither logged nor followed.
    if (!parameters) return;
    analytics.log(EventNames.NAVIGATED_TO, {
      module: ModuleNames.PROMINENT_BANNER,
      eventCategory: EventCategories.NAVIGATION,
      eventLabel: EventLabel.PROMINENT_BANNER,
    });
    navigate(RouteNames.EVENT, parameters);
  }
  // The scoreboard picture is absolute and comes first among its siblings, so the logos and the
  // middle part are drawn over it. It gives up its proportions to fill the space below the strip
  // at whatever width the card has.
  return (
    <Touchable direction="column" height={PROMINENT_CARD_HEIGHT} accessibilityRole="button" onInteraction={openEvent}>
      <Row
        height={STRIP_HEIGHT}
        alignChildren="center"
        contentPosition="center"
        gap="smaller"
        backgroundColor={inPlay ? 'live' : 'prominentCardBannerColor'}
      >
        <Text color="copyDarkBackground" fontSize="smallcopy" textTransform="uppercase" numberOfLines={1}>
          {QVLocalisedString(inPlay ? 'prominentCard.live' : 'prominentCard.preLive')}
        </Text>
        {inPlay && <Icon name="arrowRight" size={9} fill="copyDarkBackground" />}
      </Row>
      <Row
        fill
        alignChildren="center"
        contentDistribution={isNative ? 'space-between' : 'space-around'}
        paddingX="screenEdge"
      >
        <Column absolute top={0} bottom={0} left={0} right={0}>
          <Icon name="Scoreboard" width="100%" height="100%" preserveAspectRatio="none" />
        </Column>
        <Logo src={leftLogo} />
        <Column minWidth={80} alignChildren="center">
          {inPlay ? <ProminentCardLive eventId={eventId} /> : <ProminentCardPreLive startTime={startTime} />}
        </Column>
        <Logo src={rightLogo} />
      </Row>
    </Touchable>
  );
}
