/*
 * Collects samples of the content components, grouped into the sections of one gallery kit. The
 * samples are fixed data at module level, and their handlers do nothing, except in Chips, where
 * the chosen filter is kept in state. Each section wraps itself in ContentPanel for theme and
 * surface. Several samples are edge cases on purpose of display: long titles, empty lists, missing
 * pictures and scores that are not plain numbers.
 */
import { useState } from 'react';
import { Announcements } from '#/content-components/banners/Announcements';
import { CounterCTABanner } from '#/content-components/banners/CounterCTABanner';
import { CTABanner } from '#/content-components/banners/CTABanner';
import { BulletListCard } from '#/content-components/cards/BulletListCard';
import { ContentCardWithLinkGrid } from '#/content-components/cards/ContentCardWithLinkGrid';
import { DescriptiveButton } from '#/content-components/cards/DescriptiveButton';
import { FilterButton } from '#/content-components/chips/FilterButton';
import { IconTile } from '#/content-components/chips/IconTile';
import { IndividualScore } from '#/content-components/scoreboards/homeAndLive/IndividualScore';
import { LongText } from '#/content-components/chips/LongText';
import { MiniEventInfo } from '#/content-components/chips/MiniEventInfo';
import { FloatingCard, statsItemsFlexContainerProps } from '#/content-components/frames/FloatingCard';
import { DashedHorizontalLine } from '#/content-components/graphLine/DashedHorizontalLine';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { SeasonStatsItem } from '#/content-components/statistics/SeasonStatsItem';
import type { IconProps } from '#/content-components/theme/Icon';
import { Box, Flex, Icon } from '#/design-system/talvora';
import {
  ArrowsChevronRight,
  FeedbackInformationCircle,
  GeneralPossession,
} from '#/design-system/talvora/icon/generalIcons';
import { ContentPanel } from './ContentPanel.tsx';
import type { GalleryKit } from './galleryTypes.ts';

/**
 * One shared function for handlers that the components take but the gallery has no use for.
 */
const nothing = () => undefined;

/**
 * Draws a small landscape as a data address, so the samples load no picture over the network. The
 * markup must be encoded, since a bare "#" would start a fragment and cut it off: "#E8EEF0"
 * becomes "%23E8EEF0". The ground is drawn over the sky, from y 110 at both edges up to 85 in the
 * middle, and the circle comes last, on top of both.
 */
const picture = (sky: string, ground: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 160"><path fill="${sky}" d="M0 0h360v160H0z"/><path fill="${ground}" d="M0 110q180-50 360 0v50H0z"/><circle cx="250" cy="60" r="26" fill="#FD9F5B"/></svg>`,
  )}`;
const light = picture('#E8EEF0', '#96EBAD');
/**
 * Differs from the light picture in sky and ground alone; the circle keeps its colour.
 */
const dark = picture('#104355', '#005427');

/**
 * Wraps an icon as ready-made props. One size sets both width and height, which keeps it square.
 * The default colour suits the picture cards; the tiles in Chips pass white because they stand on
 * navy.
 */
const drawn = (size: number, color = '#B65D01'): IconProps => ({
  srcType: 'component',
  src: <GeneralPossession width={size} height={size} color={color} />,
});

/**
 * Used twice: as the full body of an announcement, and in Chips as a text limited to two lines.
 */
const news =
  'From Sunday on every game of the playoffs has its own page with live prices, all scores and the statistics of both teams. Your bets on a game stand there, too, and move with it while it is on.';

/**
 * Three announcements with less and less in them, down to a bare title. A bare ContentPanel sets
 * neither padding nor gap, so the inner Box has to supply both.
 */
const News = () => (
  <ContentPanel isBare>
    <Box py="space4" gap="space4">
      <Announcements
        title="The playoffs have pages of their own"
        body={news}
        hasButton
        buttonText="Have a look"
        onInteraction={nothing}
      />
      <Announcements
        title="Deposits by card"
        body="They take up to an hour today."
        hasButton
        buttonColorVariant="subtle"
        buttonText="Read what else you can do until then"
        onInteraction={nothing}
      />
      <Announcements title="Only a title" onInteraction={nothing} />
    </Box>
  </ContentPanel>
);

/**
 * Spread first into each banner, so that props written after it win. The second banner replaces
 * the dark picture with the light one in this way.
 */
const banner = { imageUrl: dark, testID: 'banner', onInteraction: nothing };

/**
 * The picture banners get their height from the boxes around them, 120 with a button and 80
 * without. The counters show a short title with 3, then a long one with 128 in the header variant.
 */
const Banners = () => (
  <ContentPanel>
    <Box height={120}>
      <CTABanner {...banner} button buttonText="Bet now" />
    </Box>
    <Box height={120}>
      <CTABanner {...banner} imageUrl={light} button buttonText="Opt in for the playoffs" buttonColor="blue" />
    </Box>
    <Box height={80}>
      <CTABanner {...banner} button={false} buttonText="" />
    </Box>
    <CounterCTABanner title="Your rewards" count={3} onInteraction={nothing} />
    <CounterCTABanner
      title="Rewards for the playoffs and for same game parlays"
      count={128}
      variant="HEADER"
      onInteraction={nothing}
    />
  </ContentPanel>
);

/**
 * The second entry has neither text nor picture. It exercises the branch in PictureCards that
 * returns no props, so three of the four entries yield a card's props.
 */
const pages = [
  { title: 'Basketball', text: 'All games of tonight', imageUrl: light },
  { title: 'Nothing to show' },
  { title: 'College Basketball, men and women', text: 'The long way to the final four', imageUrl: dark },
  { title: 'Football', text: 'Sunday', imageUrl: light },
];

/**
 * Shows the bullet card twice: with every part filled and one bullet long enough to wrap, then
 * with an empty list and no button or info handler.
 */
const Cards = () => (
  <ContentPanel>
    <BulletListCard
      heading="No Sweat Bet"
      subheading="Ends Sunday, 11:59pm ET"
      bulletData={[
        'Up to $25',
        'All sports',
        'Live, too',
        'Paid back as bonus bets within three days of the last game',
      ]}
      onInfoIconInteraction={nothing}
      buttonLabel="Opt in"
      onButtonInteraction={nothing}
    />
    <BulletListCard heading="A heading without anything else under it, over two lines" bulletData={[]} />
    <DescriptiveButton
      label="Build a bet"
      description="Choose a game and combine what happens in it"
      onClick={nothing}
    />
  </ContentPanel>
);

/**
 * An entry needs both a picture and a text to get props. The check also narrows the two optional
 * fields to strings for the props that follow.
 */
const PictureCards = () => (
  <ContentPanel isBare>
    <ContentCardWithLinkGrid
      contents={pages}
      getPropsForContentCardWithLink={({ title, text, imageUrl }) =>
        imageUrl && text
          ? {
              backgroundImage: imageUrl,
              description: text,
              onInfoClick: nothing,
              icon: drawn(32),
              displayTitle: title,
              navigationIcon: ArrowsChevronRight,
              onClick: nothing,
            }
          : undefined
      }
    />
  </ContentPanel>
);

/**
 * The statistics take a number or a text, so "-" can stand where there is no value. The second
 * card pairs a long title with icons on both sides, which leaves the title less room.
 */
const Floating = () => (
  <ContentPanel>
    <FloatingCard text="2024 season" headerColor="#1D428A">
      <Flex {...statsItemsFlexContainerProps}>
        <SeasonStatsItem title="Points" value={31.4} />
        <SeasonStatsItem title="Rebounds" value={5.5} />
        <SeasonStatsItem title="Assists" value="-" />
      </Flex>
    </FloatingCard>
    <FloatingCard
      text="A title that is long enough to meet the icons beside it"
      headerBorderColor="borderSubtle"
      leftIcon={<Icon as={GeneralPossession} color="contentLink" />}
      rightIcon={<Icon as={FeedbackInformationCircle} color="contentLink" />}
    >
      <Box p="space4">
        <DashedHorizontalLine lineHeight={2} />
      </Box>
    </FloatingCard>
  </ContentPanel>
);

/**
 * The first label must stay equal to the initial state in Chips, or no filter would be selected at
 * the start.
 */
const views = ['All', 'Game lines', 'Player props', 'Alternative lines'];

/**
 * Exactly one filter is selected, because each compares its label with the single value in state.
 * The scores cover a usual number, zero, a text with spaces around it and NaN; their index can
 * serve as key since the list never changes. The second event goes without icon and time, and the
 * two long texts differ in having a press handler and an icon.
 */
function Chips() {
  const [view, setView] = useState('All');
  return (
    <ContentPanel>
      <ScrollList
        data={views}
        dataRenderer={(label) => (
          <Box key={label} pr="space2">
            <FilterButton label={label} selected={label === view} onPress={() => setView(label)} />
          </Box>
        )}
      />
      <Flex gap="space2" p="space3" bg="coreNavyD2" borderRadius="borderRadius030">
        <IconTile iconProps={drawn(24, '#FFFFFF')} label="NBA" onClick={nothing} />
        <IconTile iconProps={drawn(24, '#FFFFFF')} label="College Basketball" onClick={nothing} />
      </Flex>
      <Flex gap="space1">
        {[28, 0, ' 31 ', Number.NaN].map((score, index) => (
          <IndividualScore key={index} score={score} width={32} />
        ))}
      </Flex>
      <MiniEventInfo delimiter="@" teamAbbreviation="OKC" iconUrl={light} dateTime="SUN 1:05PM ET" isLive={false} />
      <MiniEventInfo delimiter="vs" teamAbbreviation="UTA" iconUrl="" dateTime="" isLive />
      <LongText text="Overtime counts." numberOfLines={2} />
      <LongText
        text={news}
        numberOfLines={2}
        onClick={nothing}
        iconProps={{ srcType: 'component', src: <Icon as={FeedbackInformationCircle} color="contentLink" /> }}
      />
    </ContentPanel>
  );
}

/**
 * The keys name the sections, and those with spaces need quotes. "satisfies" checks the shape
 * against GalleryKit while the object keeps its own, more exact type.
 */
export default {
  title: 'Content cards',
  sections: {
    News,
    Banners,
    Cards,
    'Picture cards': PictureCards,
    'Floating cards': Floating,
    'Chips and texts': Chips,
  },
} satisfies GalleryKit;
