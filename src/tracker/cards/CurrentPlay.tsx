/*
 * Puts the current play into words, with the logo of a team beside them and, for football, a
 * header line above. The words come from the break if it has a description, otherwise from the
 * play, and if neither has one an apology takes their place. The header decides how much text
 * fits, and a longer text is cut at a word with a button to open it.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { DrawnText } from '../DrawnText';
import { useConfigContext } from '../data/ConfigProvider';
import { useGameDataContext } from '../data/GameDataProvider';
import { FONTS, THEME } from '../model/looks';
import type { DatavizPlay } from '../model/response';
import { Sport } from '../model/vocabulary';
import type { PlayOnScreen } from '../sequence/usePlayOnScreen';
import { EmptySlide } from './EmptySlide';

/**
 * Keyed by sport, so a new sport needs its own title.
 */
const errorTitles = { [Sport.FOOTBALL]: 'Oops! We fumbled', [Sport.BASKET]: 'Oops! We missed' };

const Fact = ({ label, value, testID }: { label: string; value: string; testID: string }) => (
  <DrawnText style={styles.fact} numberOfLines={1} testID={testID}>
    <DrawnText style={styles.label}>{label}</DrawnText> {value}
  </DrawnText>
);

/** Where the play began, and the drive so far. */
const DescriptionCardHeader = ({ location, drive }: { location?: string; drive?: string }) => (
  <View style={styles.header}>
    <View style={styles.facts}>
      {location ? <Fact label="LAST PLAY:" value={location} testID="playLocationInfoId" /> : <View />}
      {drive && <Fact label="DRIVE:" value={drive} testID="driveAccumulatedId" />}
    </View>
    <View style={styles.rule} />
  </View>
);

/**
 * The text is measured in characters and not in drawn width, so the limit is an estimate that
 * belongs to the font size and the card's height.
 */
interface DescriptionProps {
  text: string;
  /** How many letters there is room for. */
  room: number;
  isCentred: boolean;
}

/** A long text ends with its last whole word that has room, until the customer asks for the rest. */
function Description({ text, room, isCentred }: DescriptionProps) {
  // This lasts as long as the component is mounted; the caller gives it a new key with each new
  // text, so a fresh play starts closed.
  const [isOpen, setIsOpen] = useState(false);
  const style = [styles.description, isCentred && styles.centred];
  // A text of exactly the given length is still shown whole and gets no button.
  if (text.length <= room) return <DrawnText style={style}>{text}</DrawnText>;
  // The press handler sits on the outer text, so a tap on the words opens or closes them as well
  // as one on the button. The search for the last space begins at the index of the limit itself:
  // with room for 70, a space at index 70 keeps all 70 letters before it.
  return (
    <DrawnText style={style} onPress={() => setIsOpen(!isOpen)}>
      {isOpen ? text : `${text.slice(0, text.lastIndexOf(' ', room))}…`}{' '}
      <DrawnText style={styles.more} accessibilityRole="button" testID="seeLessMoreId">
        {isOpen ? 'See less' : 'See more'}
      </DrawnText>
    </DrawnText>
  );
}

/** The play that the field shows, in words. In a break its own words take their place. */
export function CurrentPlay({ play, gameBreak }: PlayOnScreen) {
  const { sport } = useConfigContext();
  const { getTeamDetails } = useGameDataContext();
  // The empty object lets the fields be read when there is neither break nor play; the missing
  // description then leads to the apology.
  const { description, location, driveAccumulated, descriptionCardTeam, possession }: DatavizPlay =
    (gameBreak?.description ? gameBreak : play) ?? {};
  if (!description) {
    return (
      <EmptySlide
        title={errorTitles[sport]}
        description="We’re working on the recovery to get you up and running again."
      />
    );
  }
  // The team named for the card goes before the one in possession. Without a logo the text is
  // centred instead.
  const logo = getTeamDetails(descriptionCardTeam ?? possession)?.logo;
  // One of the two facts is enough for a header. If only the drive is known, an empty view takes
  // the place of the location and keeps the drive at the right edge.
  const hasHeader = sport === Sport.FOOTBALL && Boolean(location || driveAccumulated);
  return (
    <View style={styles.card} testID="CurrentPlay" accessibilityLiveRegion="polite">
      {hasHeader && <DescriptionCardHeader location={location} drive={driveAccumulated} />}
      <ScrollView contentContainerStyle={styles.body}>
        {logo && <Image source={{ uri: logo }} style={styles.logo} resizeMode="contain" testID="image" />}
        <Description key={description} text={description} room={hasHeader ? 70 : 110} isCentred={!logo} />
      </ScrollView>
    </View>
  );
}

const white = THEME.colors.whiteContent;
const styles = StyleSheet.create({
  card: { flex: 1 },
  header: { paddingTop: 6 },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 8,
    paddingHorizontal: 16,
    paddingBottom: 6,
  },
  fact: { color: white, fontFamily: FONTS.regular, fontSize: 10, lineHeight: 14, flexShrink: 1 },
  label: { fontFamily: FONTS.condensed, letterSpacing: 1 },
  rule: { height: 1, width: '80%', alignSelf: 'center', backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  body: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16, paddingVertical: 6 },
  logo: { width: 34, height: 34 },
  description: { flex: 1, color: white, fontFamily: FONTS.bold, fontSize: 14, lineHeight: 17.5 },
  centred: { textAlign: 'center' },
  more: { textDecorationLine: 'underline' },
});
