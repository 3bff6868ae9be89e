/*
 * Shows a carousel with one slide for each player of the play who can be looked up, with picture,
 * name and statistics. The play on screen brings ids and figures, the game data adds the person
 * and the team, and the configuration decides whether statistics and headshots appear at all. The
 * words of a break go before all of this, and a notice stands in when no slide is left.
 */
import { Image, StyleSheet, View } from 'react-native';
import { DrawnText } from '../DrawnText';
import { useConfigContext } from '../data/ConfigProvider';
import { type PlayerDetails, useGameDataContext } from '../data/GameDataProvider';
import { FONTS, THEME } from '../model/looks';
import type { PlayerStatistic } from '../model/response';
import { Features, Sport } from '../model/vocabulary';
import type { PlayOnScreen } from '../sequence/usePlayOnScreen';
import { Carousel } from './Carousel';
import { EmptySlide } from './EmptySlide';

/**
 * The caller settles what depends on the sport and the configuration, so the slide itself reads no
 * context.
 */
interface PlayerSlideProps {
  player: PlayerDetails;
  /**
   * Labels serve as React keys, so a label may occur once per player.
   */
  stats: readonly PlayerStatistic[];
  hasHeadshot: boolean;
  tagline?: string;
}

function PlayerSlide({ player, stats, hasHeadshot, tagline }: PlayerSlideProps) {
  const { playerId, name, number, position, image, teamLogo, teamColor } = player;
  // Without a headshot the team's logo is used, and without a logo the picture is left out. Only a
  // headshot gets the ring in the team's colour; its radius of 17 is half of the 34 wide picture
  // and makes it a circle.
  const picture = hasHeadshot ? image : teamLogo;
  // The number is compared with undefined because 0 is a valid shirt number that a plain truth
  // test would hide. The bar appears only between a number and a position.
  return (
    <View style={styles.slide} testID={`${playerId}-stats`}>
      {picture && (
        <Image
          source={{ uri: picture }}
          style={[styles.picture, hasHeadshot && { borderRadius: 17, borderWidth: 2, borderColor: teamColor }]}
          resizeMode="contain"
          testID="image"
        />
      )}
      <View style={styles.words}>
        {tagline && <DrawnText style={styles.tagline}>{tagline}</DrawnText>}
        <View style={styles.row} testID="PlayerData">
          <DrawnText style={styles.name} numberOfLines={1}>
            {name}
          </DrawnText>
          <View style={styles.labels}>
            {number !== undefined && <DrawnText style={styles.label}>#{number}</DrawnText>}
            {number !== undefined && position && <DrawnText style={styles.label}>|</DrawnText>}
            {position && <DrawnText style={styles.label}>{position}</DrawnText>}
          </View>
        </View>
        <View style={[styles.row, styles.statistics]} testID="StatsLine">
          {stats.map(({ label, value }) => (
            <View key={label} style={styles.statistic} testID={`${playerId}/${label}`}>
              <DrawnText style={styles.name}>{value}</DrawnText>
              <DrawnText style={styles.label}>{label}</DrawnText>
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

/** Who made the play, and how they have done so far. */
export function Players({ gameBreak, playerStats = [] }: PlayOnScreen) {
  const { sport, isFeatureEnabled } = useConfigContext();
  const { getPlayerDetails } = useGameDataContext();
  // This comes before the statistics are looked at, so a break with a description hides them even
  // if the play has some.
  if (gameBreak?.description) {
    return (
      <View style={styles.state}>
        <DrawnText style={styles.stateWords} testID="emptyStateDescId">
          {gameBreak.description}
        </DrawnText>
      </View>
    );
  }
  // A feature that is switched off is treated like a play without players and ends in the same
  // notice.
  const shown = isFeatureEnabled(Features.PlayerStats) ? playerStats : [];
  // The flat map drops a player for whom it gets an empty list and keeps a single object as it is,
  // so the order of the statistics is also the order of the slides.
  const slides = shown.flatMap(({ playerId, stats }) => {
    const player = getPlayerDetails(playerId);
    if (!player) return [];
    // Both are needed: an image to show and the feature that allows it.
    const hasHeadshot = Boolean(player.image) && isFeatureEnabled(Features.PlayerHeadshots);
    const tagline = sport === Sport.FOOTBALL ? 'CURRENT PLAY' : undefined;
    const content = <PlayerSlide player={player} stats={stats} hasHeadshot={hasHeadshot} tagline={tagline} />;
    return { id: String(playerId), content };
  });
  if (slides.length === 0) {
    return (
      <EmptySlide title="No player data" description="We don’t have anything to show right now, but check back soon." />
    );
  }
  // Other players begin with the first of them.
  return <Carousel key={slides.map(({ id }) => id).join()} slides={slides} />;
}

/**
 * Used by several of the styles below, so it has to be defined before them.
 */
const white = THEME.colors.whiteContent;
const styles = StyleSheet.create({
  slide: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 20,
  },
  picture: { width: 34, height: 34 },
  words: { flexShrink: 1 },
  tagline: { color: white, fontFamily: FONTS.condensed, fontSize: 10, lineHeight: 13, letterSpacing: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, overflow: 'hidden' },
  name: { color: white, fontFamily: FONTS.bold, fontSize: 14, lineHeight: 17.5, flexShrink: 1 },
  label: { color: white, fontFamily: FONTS.regular, fontSize: 12, lineHeight: 15 },
  labels: { flexDirection: 'row', gap: 5 },
  statistics: { gap: 15 },
  statistic: { alignItems: 'center' },
  state: { flex: 1, justifyContent: 'center', paddingHorizontal: 16 },
  stateWords: {
    color: THEME.colors.cardDescription,
    fontFamily: FONTS.bold,
    fontSize: 18,
    lineHeight: 22,
    textAlign: 'center',
  },
});
