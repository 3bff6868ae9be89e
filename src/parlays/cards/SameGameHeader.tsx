import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { formatAbsoluteDatesAbbreviatedWith24HourCountdown } from '#/config/dates/countdowns';
import { useMinutes } from '#/config/rendering/useMinutes';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { SGPTag } from '#/markets/rows/footers/SGPTag';
import { getBOSortedTeamLiveryDataForEvent } from '#/services/opportunities/eventTeams';
import type { TeamLivery } from '#/services/opportunities/opportunityDocuments';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { useStateSelector } from '#/store/useStateSelector';
import { SGP_LARGE_HEADER_HEIGHT } from './cardHeights';
import { PartnerImage } from './PartnerImage';

const PLATE_SIZE = 40;
const LOGO_SIZE = 32;
const COLOURS_HEIGHT = 6;

const TeamLogo = ({ name, logo }: TeamLivery) => (
  <Circle size={PLATE_SIZE} backgroundColor="plain">
    <Image
      src={logo}
      alt={name ? `${name} Logo` : 'Logo'}
      resizeMode="contain"
      style={{ width: LOGO_SIZE, height: LOGO_SIZE }}
    />
  </Circle>
);

type SameGameCard = Extract<BettingOpportunity, { type: 'SGP' }>;

const sortTeams = ({ eventName = '', homeTeam, awayTeam }: SameGameCard) =>
  getBOSortedTeamLiveryDataForEvent(eventName, homeTeam, awayTeam);

/** Those of both teams along the header's top, with a slanted gap between them. */
export function TeamColours({ card }: { card: SameGameCard }) {
  const [{ color: first }, , { color: second }] = sortTeams(card);
  if (!first || !second) return null;
  const cut = { width: 0, height: 0, borderStyle: 'solid' } as const;
  return (
    <Row absolute top={0} left={0} right={0} height={COLOURS_HEIGHT} aria-hidden>
      <Row fill backgroundColor={colorRGB(first)} borderTopLeftRadius={4} />
      <Row
        style={{
          ...cut,
          borderTopWidth: COLOURS_HEIGHT,
          borderTopColor: first,
          borderRightWidth: 3,
          borderRightColor: 'transparent',
        }}
      />
      <Row
        style={{
          ...cut,
          borderBottomWidth: COLOURS_HEIGHT,
          borderBottomColor: second,
          borderLeftWidth: 3,
          borderLeftColor: 'transparent',
        }}
      />
      <Row fill backgroundColor={colorRGB(second)} borderTopRightRadius={4} />
    </Row>
  );
}

const onDark = { fontVariation: 'bold', color: 'cardTitleDarkBackground' } as const;

interface SameGameHeaderProps {
  card: SameGameCard;
  onEventLinkInteraction(): void;
}

/** Above a same game parlay: its game, which a press opens, and when it starts. */
export function SameGameHeader({ card, onEventLinkInteraction }: SameGameHeaderProps) {
  const { eventName = '', eventTime, influencerCard } = card;
  const region = useStateSelector(getSportsbookRegion);
  const [first, separator, second] = sortTeams(card);
  const isPartners = Boolean(influencerCard?.image);
  const hasLogos = Boolean(first.logo && second.logo) && !isPartners;
  const start = formatAbsoluteDatesAbbreviatedWith24HourCountdown(eventTime, region, useMinutes());
  const side = isPartners ? { shrink: true } : { fill: true };
  return (
    <Row height={SGP_LARGE_HEADER_HEIGHT} alignChildren="center" gap="siblingSpace" paddingX="siblingSpace">
      <TeamColours card={card} />
      {hasLogos && <TeamLogo {...first} />}
      <Touchable
        fill
        minHeight={44}
        contentPosition="center"
        effect="opacity"
        accessibilityRole="link"
        accessibilityLabel={[eventName, start].filter(Boolean).join(', ')}
        onInteraction={onEventLinkInteraction}
      >
        {first.name && second.name && separator ? (
          <Row gap="smaller">
            <Row {...side} contentPosition="end">
              <Text {...onDark} shrink numberOfLines={1}>
                {first.shortName || first.name}
              </Text>
            </Row>
            <Text {...onDark}>{separator}</Text>
            <Row {...side}>
              <Text {...onDark} shrink numberOfLines={1}>
                {second.shortName || second.name}
              </Text>
            </Row>
          </Row>
        ) : (
          <Text {...onDark} numberOfLines={2} textAlign={isPartners ? 'left' : 'center'}>
            {eventName}
          </Text>
        )}
        {!!start && (
          <Row alignChildren="center" contentPosition={isPartners ? 'start' : 'center'} gap="smaller">
            <SGPTag isBet />
            <Text
              shrink
              numberOfLines={1}
              fontSize="subtitle"
              fontVariation="condensed"
              textTransform="uppercase"
              color="cardTitleDarkBackground"
            >
              {start}
            </Text>
          </Row>
        )}
      </Touchable>
      {hasLogos && <TeamLogo {...second} />}
      <PartnerImage influencerCard={influencerCard} />
    </Row>
  );
}
