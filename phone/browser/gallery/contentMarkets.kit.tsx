/*
 * Builds the gallery page for odds buttons and market layouts, from single buttons up to whole
 * rows of runners with prices. Most sections are plain functions of constant arrays; the moving
 * prices section alone has state and a timer. Button grids are arrays of rows, and for the layouts
 * with runners each row of prices belongs to the runner at the same position in the details list.
 * One helper packs a grid with its press handler and optional column titles, so every MarketLayout
 * here gets its grid in the same shape.
 */
import { useEffect, useState } from 'react';
import type { RunnerDetails } from '#/content-components/marketDetails/runnerDetails';
import { MarketHeader } from '#/content-components/marketLayout/MarketHeader';
import { MarketLayout } from '#/content-components/marketLayout/MarketLayout';
import { MarketHeaderLoadingSkeleton } from '#/content-components/marketLoading/MarketHeaderLoadingSkeleton';
import { MarketLayoutLoadingSkeleton } from '#/content-components/marketLoading/MarketLayoutLoadingSkeleton';
import { OddsButton } from '#/content-components/oddsButton/OddsButton';
import { OddsButtonVariant, OddsMovement } from '#/content-components/oddsButton/oddsButtonSchema';
import { OddsButtonGrid } from '#/content-components/oddsGrid/OddsButtonGrid';
import type { GridButton } from '#/content-components/oddsGrid/oddsButtonGridSchema';
import { Flex } from '#/design-system/talvora';
import { GeneralPossession } from '#/design-system/talvora/icon/generalIcons';
import { ContentPanel } from './ContentPanel.tsx';
import type { GalleryKit } from './galleryTypes.ts';
import { portrait } from './portrait.ts';

const nothing = () => undefined;
/**
 * Short names for the variants, taken out before the arrays below because those are evaluated as
 * the module loads.
 */
const { ACTIVE, DEFAULT, DISABLED } = OddsButtonVariant;

/**
 * Rows group the variants, and length grows along a row to test how long prices and captions fit.
 * The first two buttons of each row must share that row's variant and differ in superText, since
 * the States section takes just those two and builds its keys from both fields. Sub texts are
 * typed by hand: at +120 a $10 stake wins $12.
 */
const buttons: GridButton[][] = [
  [
    { variant: DEFAULT, odds: '-110' },
    { variant: DEFAULT, odds: '-110', superText: '+3.5' },
    { variant: DEFAULT, odds: '+12000', superText: 'Over 224.5' },
    { variant: DEFAULT, odds: '1001.00', superText: 'O 1000.5' },
  ],
  [
    { variant: ACTIVE, odds: '-110' },
    { variant: ACTIVE, odds: '-110', superText: '+3.5' },
    { variant: ACTIVE, odds: '+120', superText: 'Over 224.5', subText: '$10 wins $12' },
    { variant: DEFAULT, odds: '+120', superText: 'Yes', subText: '$10 wins $12' },
  ],
  [
    { variant: DISABLED, odds: '' },
    { variant: DISABLED, odds: '-110', superText: '+3.5' },
  ],
];

/**
 * Draws the rows as they are, then two full-width buttons, then a natively rendered selection. The
 * last step takes two buttons from each of the three rows and flattens them to six. These all
 * carry the same market and selection ids, so the key combines variant and superText; a button
 * without superText gets 'undefined' in its key, which is still unique within its variant.
 */
const States = () => (
  <ContentPanel>
    {buttons.map((row, index) => (
      <Flex key={index} gap="space1">
        {row.map((button, column) => (
          <OddsButton key={column} {...button} onPress={nothing} />
        ))}
      </Flex>
    ))}
    <OddsButton variant={DEFAULT} odds="+650" subText="$10 wins $65.00" buttonWidth="full" onPress={nothing} />
    <OddsButton variant={ACTIVE} odds="+650" subText="$10 wins $65.00" buttonWidth="full" onPress={nothing} />
    <Flex gap="space1">
      {buttons.flatMap((row) =>
        row
          .slice(0, 2)
          .map((button) => (
            <OddsButton
              key={`${button.variant}-${button.superText}`}
              {...button}
              marketId="1"
              selectionId={1}
              useNativeRendering
              onPress={nothing}
            />
          )),
      )}
    </Flex>
  </ContentPanel>
);

/** Prices that go up and down, as they do while a game is on. */
function MovingPrices() {
  // Counts timer ticks without limit, but only whether the count is odd or even affects the
  // prices.
  const [step, setStep] = useState(0);
  // The empty dependency list starts one timer per mount. Depending on step instead would tear
  // down and restart the timer on every tick.
  useEffect(() => {
    // The updater form is needed because this callback is created once: reading step directly
    // would see 0 forever and stop at 1.
    const timer = setInterval(() => setStep((last) => last + 1), 3000);
    // Stops the timer when the section goes away; otherwise it would keep ticking and setting
    // state for a component no longer on screen.
    return () => clearInterval(timer);
  }, []);
  // Swings a price between its start and 5 points away, up or down by direction. On odd steps
  // price(110, 1) shows +115 marked as an increase and price(120, -1) shows +115 marked as a
  // decrease; on even steps both return to their start with the marks reversed. The first render
  // is step 0, so upward prices begin marked as a decrease. The start doubles as selectionId,
  // which keeps each button's identity fixed while its odds move.
  const price = (start: number, direction: 1 | -1): GridButton => ({
    marketId: '1',
    selectionId: start,
    variant: start === 130 ? ACTIVE : DEFAULT,
    superText: 'Over 224.5',
    odds: `+${start + direction * (step % 2) * 5}`,
    oddsChange: (step % 2 === 1) === (direction === 1) ? OddsMovement.INCREASE : OddsMovement.DECREASE,
  });
  // The fourth price is spread and then stripped of its superText, so a moving price without a
  // caption can be seen beside three with one.
  return (
    <ContentPanel>
      <OddsButtonGrid
        oddsButtonList={[[price(110, 1), price(120, -1), price(130, 1), { ...price(140, 1), superText: undefined }]]}
        onOddsButtonPress={nothing}
      />
    </ContentPanel>
  );
}

/**
 * The order has to match the columns of gameLines, because titles and prices are paired only by
 * position.
 */
const labels = ['Spread', 'Money', 'Total'];

/**
 * Columns are markets and rows are the two sides: marketId repeats down a column and selectionId
 * along a row, so the pair identifies one button. The spreads mirror each other at +3.5 and -3.5.
 * Column order also matters to the layouts that slice rows, as they drop markets from the right.
 */
const gameLines: GridButton[][] = [
  [
    { marketId: '1', selectionId: 1, variant: DEFAULT, odds: '-110', superText: '+3.5' },
    { marketId: '2', selectionId: 1, variant: ACTIVE, odds: '+145' },
    { marketId: '3', selectionId: 1, variant: DEFAULT, odds: '-108', superText: 'O 224.5' },
  ],
  [
    { marketId: '1', selectionId: 2, variant: DEFAULT, odds: '-110', superText: '-3.5' },
    { marketId: '2', selectionId: 2, variant: DISABLED, odds: '-170' },
    { marketId: '3', selectionId: 2, variant: DEFAULT, odds: '-112', superText: 'U 224.5' },
  ],
];

const teams: RunnerDetails[] = [
  { marketLabelProps: { label: 'Philadelphia Bells', textVariant: 'bold' } },
  { marketLabelProps: { label: 'Minnesota', textVariant: 'bold' } },
];

/**
 * Live runners add a score, here a single number each, and possession is set on one side only.
 */
const liveTeams: RunnerDetails[] = [
  { marketLabelProps: { label: 'OKC', textVariant: 'bold' }, scoreList: [104], hasPossession: true },
  { marketLabelProps: { label: 'UTA', textVariant: 'bold' }, scoreList: [98] },
];

/**
 * The const assertion holds 'TOP' and the three bases to their exact types, which plain inference
 * would widen to string and boolean[].
 */
const inning = {
  inningHalf: 'TOP',
  inning: '3rd',
  balls: 2,
  strikes: 1,
  outs: 2,
  bases: [true, false, true],
} as const;

/**
 * Shows two ways of giving a runner a picture: a player image with a smaller one placed at its
 * 'SE' position, and a single icon passed as an element.
 */
const pitchers: RunnerDetails[] = [
  {
    marketLabelProps: {
      label: 'Garrett Montgomery',
      subText: 'Boston',
      textVariant: 'body',
      multiImageIconProps: {
        playerImageUrl: portrait,
        additionalContent: [{ additionalImageUrl: portrait, position: 'SE' }],
      },
    },
  },
  {
    marketLabelProps: {
      label: 'Chicago',
      textVariant: 'body',
      iconProps: { srcType: 'component', src: <GeneralPossession width={24} /> },
    },
  },
];

/**
 * Without headerLabels the field is present but undefined, which suits layouts whose titles come
 * from a separate MarketHeader or that have none.
 */
const grid = (oddsButtonList: GridButton[][], headerLabels?: string[]) => ({
  oddsButtonList,
  headerLabels,
  onOddsButtonPress: nothing,
});

/**
 * Reuses one price table at three widths: the first two layouts take all three columns, the third
 * keeps two and the last keeps just the spread. Slicing makes new rows, so the shared table stays
 * intact. In the tennis layout the score lists are read side by side, 6-3, 4-6, 2-1 and then 40-0
 * in the current game, so both lists need the same length.
 */
const GameLines = () => (
  <ContentPanel isBare>
    <MarketHeader labels={labels} />
    <MarketLayout
      marketLayoutTitleBarProps={{
        eventName: 'Oklahoma City Thunderbirds @ Utah',
        gameTimeInformation: {
          type: 'live',
          startTime: '',
          liveTimeData: { tagText: 'Live', time: '4th 02:31', showVideoStream: true },
        },
        onPromoTagClick: nothing,
      }}
      onCardClick={nothing}
      oddsButtonGridProps={grid(gameLines)}
      marketDetailsProps={liveTeams}
    />
    <MarketLayout
      marketLayoutTitleBarProps={{
        eventName: 'Philadelphia Independence Bells @ Minnesota',
        gameTimeInformation: {
          type: 'prelive',
          startTime: 'Sun 7:30pm ET',
          liveTimeData: { tagText: 'Live', showVideoStream: true },
        },
        onPromoTagClick: nothing,
        onStatsClick: nothing,
      }}
      onCardClick={nothing}
      oddsButtonGridProps={grid(gameLines)}
      marketDetailsProps={teams}
    />
    <MarketLayout
      marketLayoutTitleBarProps={{
        eventName: 'Boston Harbour Lights @ Chicago',
        gameTimeInformation: { type: 'live', startTime: '', liveTimeData: { tagText: 'Live', baseballData: inning } },
      }}
      onCardClick={nothing}
      oddsButtonGridProps={grid(gameLines.map((row) => row.slice(0, 2)))}
      marketDetailsProps={pitchers}
    />
    <MarketLayout
      marketLayoutTitleBarProps={{
        eventName: 'Coco Montgomery v Aryna Petrova-Lindqvist',
        gameTimeInformation: { type: 'live', startTime: '', liveTimeData: { tagText: 'Live', time: '3rd set' } },
      }}
      onCardClick={nothing}
      oddsButtonGridProps={grid(gameLines.map((row) => row.slice(0, 1)))}
      marketDetailsProps={[
        { marketLabelProps: { label: 'Coco Montgomery', textVariant: 'body' }, scoreList: [6, 4, 2, 40] },
        {
          marketLabelProps: { label: 'Aryna Petrova-Lindqvist', textVariant: 'body' },
          scoreList: [3, 6, 1, 0],
          hasPossession: true,
        },
      ]}
    />
  </ContentPanel>
);

/**
 * One runner has every long text and the player card, the other a very short name with a ranking,
 * so the two extremes sit in adjacent rows. The ladder below also takes its number of rows from
 * this list.
 */
const players: RunnerDetails[] = [
  {
    marketLabelProps: {
      label: 'Shai Gilgeous-Alexandropoulos',
      textVariant: 'body',
      subText: 'OKC Guard, 31.4 points a game',
      subTextIndicator: 'PG',
    },
    isPlayerCardEnabled: true,
    onPress: nothing,
  },
  { marketLabelProps: { label: 'Bo Li', textVariant: 'body', ranking: 12 }, onPress: nothing },
];

/**
 * Makes one row per player with count prices, each column 85 higher in odds and 5 higher in
 * threshold. A count of 3 gives +120, +205 and +290 for 15+, 20+ and 25+; a count of 6 ends at
 * +545 for 40+. The row number becomes the marketId and the column the selectionId, so no two
 * buttons in a ladder share both.
 */
const ladder = (count: number) =>
  players.map((_, row) =>
    Array.from({ length: count }, (__, column): GridButton => ({
      marketId: `${row}`,
      selectionId: column,
      variant: DEFAULT,
      odds: `+${120 + 85 * column}`,
      superText: `${15 + 5 * column}+`,
    })),
  );

const blurb = {
  text: 'Points in the whole game, overtime included. The player has to take the field for bets to stand.',
  numberOfLines: 1,
  onClick: nothing,
};

/**
 * Shows column titles supplied in two ways, through a separate header and through the grid itself,
 * each with the same blurb. Six columns go with the scrolling layout. The matchup layout has an
 * empty runner list but still gets two rows of prices, because the ladder counts players and not
 * the details passed beside it.
 */
const PlayerMarkets = () => (
  <ContentPanel isBare>
    <MarketHeader labels={['Over', 'Under']} marketBlurb={blurb} />
    <MarketLayout oddsButtonGridProps={grid(ladder(2))} marketDetailsProps={players} />
    <MarketLayout
      oddsButtonGridProps={grid(ladder(2), ['Over', 'Under'])}
      marketDetailsProps={players}
      marketBlurbProps={blurb}
    />
    <MarketLayout isScrolling oddsButtonGridProps={grid(ladder(6))} marketDetailsProps={players} />
    <MarketLayout
      marketMatchupHeaderProps={{ home: { label: 'Oklahoma City' }, away: { label: 'Utah' }, tieLabel: 'Tie' }}
      oddsButtonGridProps={grid(ladder(3))}
      marketDetailsProps={[]}
    />
  </ContentPanel>
);

/**
 * Takes the same prices and teams as the game lines but switches on both native flags. The titles
 * travel inside the grid props here, since there is no MarketHeader above.
 */
const DrawnByShell = () => (
  <ContentPanel isBare>
    <MarketLayout
      useNativeGrid
      useNativeRunnerList
      oddsButtonGridProps={grid(gameLines, labels)}
      marketDetailsProps={teams}
    />
  </ContentPanel>
);

const Loading = () => (
  <ContentPanel isBare>
    <MarketHeaderLoadingSkeleton />
    <MarketLayoutLoadingSkeleton />
    <MarketLayoutLoadingSkeleton buttonsPerRow={1} />
  </ContentPanel>
);

/**
 * The section order follows the order of these keys, from single buttons to full layouts and then
 * their loading placeholders.
 */
export default {
  title: 'Content markets',
  sections: {
    'Odds buttons': States,
    'Moving prices': MovingPrices,
    'Game lines': GameLines,
    'Player markets': PlayerMarkets,
    'Drawn by the shell': DrawnByShell,
    Loading,
  },
} satisfies GalleryKit;
