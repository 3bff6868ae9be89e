/*
 * Builds one gallery page of small content components, each section filled with constant sample
 * data. The sample arrays and prop objects are evaluated once, when the module loads, and the
 * section components read them at render. Pills, tabs and radio cards keep their current choice in
 * local state, so pressing one redraws its own section and no other. Other callbacks go to a
 * shared function that does nothing. The default export maps section names to components, and that
 * map is what the gallery receives.
 */
import { useState } from 'react';
import { Indicator } from '#/content-components/chips/Indicator';
import { NotificationButton, NotificationIntent } from '#/content-components/controls/NotificationButton';
import { Stepper } from '#/content-components/controls/Stepper';
import { type ColumnDefinition, Grid } from '#/content-components/grid/Grid';
import type { Leg } from '#/content-components/legs/leg';
import { LiveTime } from '#/content-components/scoreboards/homeAndLive/LiveTime';
import { Pill } from '#/content-components/pills/Pill';
import { PillBarLoadingSkeleton } from '#/content-components/pills/PillBarLoadingSkeleton';
import { Tab } from '#/content-components/pills/Tab';
import { TabLoadingSkeleton } from '#/content-components/pills/TabLoadingSkeleton';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { SeasonStatsItem } from '#/content-components/statistics/SeasonStatsItem';
import { SeasonStatUnit } from '#/content-components/statistics/SeasonStatUnit';
import { StatisticsGraph } from '#/content-components/statistics/StatisticsGraph';
import { StatisticsGraphLegend } from '#/content-components/statistics/StatisticsGraphLegend';
import type { IconProps } from '#/content-components/theme/Icon';
import { ExpandedNarrative } from '#/content-components/tiles/ExpandedNarrative';
import { MiniContentTile } from '#/content-components/tiles/MiniContentTile';
import { MiniTeamInfo } from '#/content-components/tiles/MiniTeamInfo';
import { PopularCard } from '#/content-components/tiles/PopularCard';
import { MultiLineText } from '#/content-components/tiles/MultiLineText';
import { Narrative } from '#/content-components/tiles/Narrative';
import { RadioCard } from '#/content-components/tiles/RadioCard';
import { SimpleDescription } from '#/content-components/tiles/SimpleDescription';
import { BodyText, Box, Flex } from '#/design-system/talvora';
import { GeneralPossession } from '#/design-system/talvora/icon/generalIcons';
import { SportBasketball } from '#/design-system/talvora/icon/sportIcons';
import { ContentPanel } from './ContentPanel.tsx';
import type { GalleryKit } from './galleryTypes.ts';
import { portrait } from './portrait.ts';

/**
 * Stands in wherever a component takes a callback but the sample has nothing to change; presses
 * that should show a result use a state setter instead.
 */
const nothing = () => undefined;

/**
 * Wraps a ready-made element as icon props, using one size for both width and height. The tabs
 * list calls this while the module loads, so it has to stay above that list: a const can't be read
 * before its own line has run.
 */
const drawn = (size: number): IconProps => ({
  srcType: 'component',
  src: <GeneralPossession width={size} height={size} color="#B65D01" />,
});

/**
 * Each string serves as React key, visible label and selected value at once, so a duplicate would
 * clash as a key and light up two pills together. Position matters too: the entry at index 2,
 * 'Same Game Parlay', is the one drawn with an icon.
 */
const filters = ['All', 'Popular', 'Same Game Parlay', 'Player props', 'Quarters', 'Alternative lines'];

/**
 * Holds the label of the active pill, not its index, so reordering the filters keeps the same pill
 * selected. The starting value must equal one of the filters exactly, or no pill starts active.
 * Pressing the active pill sets the same label again, so the choice can move but never be cleared.
 */
function Pills() {
  const [active, setActive] = useState('Popular');
  return (
    <ContentPanel isBare>
      <ScrollList
        data={filters}
        dataRenderer={(label, index) => (
          <Box key={label} p="space2" pr="space0">
            <Pill
              label={label}
              isActive={label === active}
              iconProps={index === 2 ? drawn(16) : undefined}
              onPress={() => setActive(label)}
            />
          </Box>
        )}
        showsShadow
      />
      <PillBarLoadingSkeleton />
    </ContentPanel>
  );
}

/**
 * Whole entries are spread into Tab, so every field name here has to be a prop that Tab accepts.
 * The four entries cover a count alone, a count with an icon, an icon alone, and neither. The ids
 * must be unique, since they are both keys and the selected value.
 */
const tabs = [
  { id: 'live', label: 'Live', count: 128 },
  { id: 'nba', label: 'NBA', count: 7, icon: drawn(24) },
  { id: 'college', label: 'College Basketball', icon: drawn(16), isSportOrSystemIcon: true },
  { id: 'euro', label: 'EuroLeague' },
];

/**
 * Compares each tab's id with the one in state, so exactly one tab is selected while ids are
 * unique. The selected flag and click handler come after the spread, so a field of the same name
 * in the data could not override them. The skeleton row maps over the same list and therefore has
 * one placeholder for each tab.
 */
function Tabs() {
  const [selected, setSelected] = useState('nba');
  return (
    <ContentPanel isBare>
      <ScrollList
        data={tabs}
        dataRenderer={(tab) => (
          <Tab key={tab.id} {...tab} selected={tab.id === selected} onTabClick={() => setSelected(tab.id)} />
        )}
        showsShadow
      />
      <Flex>
        {tabs.map(({ id }) => (
          <TabLoadingSkeleton key={id} />
        ))}
      </Flex>
    </ContentPanel>
  );
}

/**
 * Pairs each value with the team label at the same index, so the two arrays must stay equal in
 * length: index 3 gives 24 with 'MIN', while an eighth value would get an empty label. The index
 * also becomes uniqueId, which stays with the item when the list is sliced. The 0 is there on
 * purpose as the edge case of a bar without height.
 */
const games = [28, 0, 31, 24, 6, 40, 3].map((value, index) => ({
  value,
  uniqueId: index,
  graphLabel: <BodyText size="xs">{['BOS', 'UTA', 'OKC', 'MIN', 'PHI', 'LAL', 'GSW'][index]}</BodyText>,
}));

/**
 * Values arrive both as numbers and as preformatted strings, such as '4,183' or a dash where there
 * is no figure. The first graph gets a line value of 24.5, which falls just above the game with 24
 * and below the one with 28. The second takes the first four games, 28, 0, 31 and 24, and shows
 * axes in place of the line.
 */
const Statistics = () => (
  <ContentPanel>
    <Flex justify="space-between">
      <SeasonStatsItem title="Points" value={31.4} />
      <SeasonStatsItem title="Field goals" value="53.5" valueSuffix="%" />
      <SeasonStatsItem title="Rebounds" value="-" />
      <SeasonStatUnit title="Passing" value="4,183" unit="yds" />
    </Flex>
    <StatisticsGraph graphItems={games} lineValue={24.5} />
    <StatisticsGraphLegend title="Line" lineColor="coreBlue" lineHeight={2} lineWidth={24} />
    <StatisticsGraph graphItems={games.slice(0, 4)} showGraphAxisValues showGraphAxisLevels />
  </ContentPanel>
);

/**
 * Shared by two steppers that start at different positions: counted from zero, index 1 is 23.5 and
 * index 2 is 24.5.
 */
const lines = [22.5, 23.5, 24.5, 25.5];

/**
 * Renders one button for each notification intent, so a new intent shows up here without an edit.
 * Counts are picked by position, and the fallback gives 0 to an intent beyond the fifth. Index 1
 * combines the long text with the count of 120 to put the most strain on the layout; only the
 * first two buttons get a secondary text.
 */
const Controls = () => (
  <ContentPanel>
    <Flex gap="space4" wrap>
      <Stepper values={lines} startIndex={1} onChange={nothing} />
      <Stepper values={['O 224.5', 'O 225.5']} startIndex={0} onChange={nothing} />
      <Stepper values={lines} startIndex={2} disabled onChange={nothing} />
    </Flex>
    <Flex gap="space2" align="center">
      <Indicator />
      <Indicator count={7} />
      <Indicator count={128} />
    </Flex>
    <Flex wrap gap="space4" p="space4" bg="coreNavyD2" borderRadius="borderRadius030">
      {Object.values(NotificationIntent).map((intent, index) => (
        <NotificationButton
          key={intent}
          intent={intent}
          notificationCount={[5, 120, 1, 12, 0][index] ?? 0}
          text={index === 1 ? 'Rewards that end today' : 'Inbox'}
          secondaryText={index < 2 ? 'Have a look' : undefined}
          iconComponent={<GeneralPossession width={24} color="#FFFFFF" />}
          onPress={nothing}
        />
      ))}
    </Flex>
  </ContentPanel>
);

/**
 * Has no full stop at the end because the expanded variants add one themselves. The long surname
 * is useful for seeing how a narrow tile wraps or cuts text.
 */
const story = 'Gilgeous-Alexandropoulos has scored 30 or more in nine of his last ten games against teams of the West';

const Texts = () => (
  <ContentPanel>
    <Narrative eventName="Oklahoma City Thunderbirds @ Utah" narrative={story} />
    <ExpandedNarrative
      eventName="Oklahoma City Thunderbirds @ Utah"
      eventDate="Sun 7:30pm ET"
      narrative={`${story}.`}
    />
    <MultiLineText lines={['Shai Gilgeous-Alexandropoulos', 'Oklahoma City Thunderbirds', '#2 · Guard']} />
    <SimpleDescription
      heading="How it works"
      subheading="One bet, one team"
      body="Pick a game before it starts. If your team leads by 20 points at any time, the bet is paid as a win."
    />
  </ContentPanel>
);

/**
 * Stores the index of the chosen card, starting with the first, and each card compares its own
 * index with it, so one choice replaces another. Headings act as keys and must differ. The third
 * card is disabled, which leaves the first two to switch between.
 */
function Tiles() {
  const [choice, setChoice] = useState(0);
  return (
    <ContentPanel>
      <Flex wrap gap="space3">
        <MiniContentTile iconProps={drawn(16)} label="NBA" onClick={nothing} />
        <MiniContentTile iconProps={{ srcType: 'url', src: '' }} label="College Basketball" onClick={nothing} />
        <MiniTeamInfo iconUrl="https://nowhere.invalid/okc.svg" mainText="OKC" subText="41-9" />
        <MiniTeamInfo mainText="UTA" subText="22-28" />
      </Flex>
      {['$25 Bonus Bet', '50% Profit Boost for a same game parlay of the playoffs', 'No Sweat Bet'].map(
        (heading, index) => (
          <RadioCard
            key={heading}
            heading={heading}
            description="For one bet of any sport, live or before the start"
            expiryString={index === 0 ? 'Ends Sunday, 11:59pm ET' : ''}
            icon="GenerosityBonusBet"
            selected={choice === index}
            disabled={index === 2}
            onInteraction={() => setChoice(index)}
          />
        ),
      )}
    </ContentPanel>
  );
}

/**
 * Fills in a complete leg from three texts and lets details override the defaults, because it is
 * spread last. An explicit undefined counts as an override: passing icon: undefined removes the
 * basketball icon, whereas leaving the field out keeps it. The index becomes the key, so legs in
 * one list need different indexes.
 */
const legOf = (index: number, runnerName: string, marketName: string, details?: Partial<Leg>): Leg => ({
  key: `${index}`,
  selectionAccessibilityLabel: `Selection ${index + 1} of 4`,
  runnerName,
  marketName,
  icon: SportBasketball,
  eventName: 'Oklahoma City Thunderbirds @ Utah',
  eventDate: 'Sun 7:30pm ET',
  odds: '-110',
  ...details,
});

/**
 * Each leg varies one thing: plain, with a handicap and short event name, with a handicap but no
 * icon, and with a link handler. Index 0 reads 'Selection 1 of 4'; that 4 is written into legOf,
 * so it has to follow the length of this list.
 */
const legs: Leg[] = [
  legOf(0, 'Shai Gilgeous-Alexandropoulos', 'To score 30+ points'),
  legOf(1, 'Oklahoma City', 'Spread', { handicap: '-3.5', abbreviatedEventNameShort: 'OKC @ UTA' }),
  legOf(2, 'Over', 'Total points', { handicap: '224.5', icon: undefined }),
  legOf(3, 'Utah', 'Winner of the first quarter', { onPressLink: nothing }),
];

/**
 * Common props for both popular cards. The price and wager texts are separate strings and must be
 * kept in agreement by hand: +650 pays 6.5 times the stake, so $10 wins $65.00.
 */
const card = {
  headerText: 'Same Game Parlay',
  socialProof: '1.2K people placed',
  isPopular: true,
  legs,
  displayOdds: '+650',
  exampleWager: '$10 wins $65.00',
  addToBetslipAccessibilityLabel: 'Add to betslip',
  onPressToggleSelection: nothing,
  eventName: 'OKC @ UTA',
  eventDate: 'Sun 7:30pm ET',
};

const partner = { uri: portrait, alt: 'Ann from the Bench', width: 34, height: 34 };

/**
 * Both cards spread the common props first, so what follows wins; the second replaces the header
 * text and the legs. It puts a header leg in front of the four ordinary ones, making five. That
 * leg is built with index 9 so that its key can't collide with keys 0 to 3.
 */
const PopularCards = () => (
  <ContentPanel>
    <PopularCard
      {...card}
      height={258}
      narrative={story}
      showViewAllLegsConnectorDots
      viewAllLegsText="View 7 legs"
      onPressViewAllLegs={nothing}
      editButtonText="Edit"
      onPressEdit={nothing}
    />
    <PopularCard
      {...card}
      isExpandedCard
      headerText="Parlay"
      narrative={`${story}.`}
      legs={[{ ...legOf(9, '', ''), variant: 'header', odds: '+320', icon: undefined, onPressLink: nothing }, ...legs]}
      influencerImage={partner}
      gradientColors={['#582900', '#B65D01']}
      gradientOrientation="vertical"
      oddsButtonVariant="active"
      editButtonText="Edit"
      onPressEdit={nothing}
    />
  </ContentPanel>
);

/**
 * The const assertion keeps 'BOTTOM' as a literal type and the bases as a tuple of three. Without
 * it they would widen to string and boolean[], which a stricter prop type rejects.
 */
const innings = {
  inningHalf: 'BOTTOM',
  inning: '9th',
  balls: 3,
  strikes: 2,
  outs: 1,
  bases: [true, true, false],
} as const;

/**
 * Goes from the tag alone to a clock with the video mark, then to football details and baseball
 * details, so each kind of extra data can be compared with the bare form.
 */
const LiveTimes = () => (
  <ContentPanel>
    <LiveTime tagText="Live" />
    <LiveTime tagText="Live" time="4th 02:31" showVideoStream />
    <LiveTime
      tagText="Live"
      time="2nd 12:08"
      footballTime={{ redzone: true, downDescription: '3rd & Goal at UTA 4' }}
    />
    <LiveTime tagText="Live" showVideoStream baseballData={innings} />
  </ContentPanel>
);

/**
 * Converts the cell value with String, so a column of numbers would render as well as one of text.
 */
const text: ColumnDefinition = { cellRenderer: ({ item }) => <BodyText>{String(item)}</BodyText> };

/**
 * Cells match columns by position, so each row needs two entries. The second column copies the
 * first one's renderer and changes only flex to 0, setting the short records apart from the long
 * team names.
 */
const Table = () => (
  <ContentPanel>
    <Grid
      columnDefinition={[text, { ...text, flex: 0 }]}
      rowData={[
        ['Oklahoma City Thunderbirds, first in the West', '41-9'],
        ['Utah', '22-28'],
      ]}
    />
  </ContentPanel>
);

/**
 * Keys are the section names, so renaming a component listed in shorthand renames its section too.
 * The satisfies check verifies the shape while keeping the exact keys in the exported type.
 */
export default {
  title: 'Content controls',
  sections: {
    Pills,
    Tabs,
    Statistics,
    'Steppers and notifications': Controls,
    Texts,
    Tiles,
    'Popular cards': PopularCards,
    'Live times': LiveTimes,
    Table,
  },
} satisfies GalleryKit;
