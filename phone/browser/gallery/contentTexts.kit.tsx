/*
 * Builds the gallery page for headers, links, event lines, players, insights and rich text written
 * by editors. The rich text is assembled from Portable Text blocks by two small helpers, so the
 * sample reads almost like prose. Team logos are drawn as inline SVG data, and the same logo feeds
 * the event, player, header and insight samples. These constants depend on one another and are
 * evaluated from top to bottom at load, so their order matters. Only the headers section has
 * state.
 */
import type { PortableTextBlock } from '@portabletext/react';
import { useState } from 'react';
import { EventInfo } from '#/content-components/eventInfo/EventInfo';
import { CollapsibleHeader } from '#/content-components/headers/CollapsibleHeader';
import { ContentHeader, ContentHeaderVariant } from '#/content-components/headers/ContentHeader';
import { KeyInsight } from '#/content-components/insight/KeyInsight';
import { LinkRow, LinkRowVariant } from '#/content-components/linkRows/LinkRow';
import { LoadingSkeleton } from '#/content-components/loading/LoadingSkeleton';
import { FeaturedPlayerCarousel } from '#/content-components/players/FeaturedPlayerCarousel';
import { ItemPosition, PlayerImage } from '#/content-components/players/PlayerImage';
import { CMSAppText } from '#/content-components/text/CMSAppText';
import { Icon as ContentIcon, type IconProps } from '#/content-components/theme/Icon';
import { BodyText, Box, Flex, Icon } from '#/design-system/talvora';
import { GeneralPossession } from '#/design-system/talvora/icon/generalIcons';
import { ContentPanel } from './ContentPanel.tsx';
import type { GalleryKit } from './galleryTypes.ts';
import { portrait } from './portrait.ts';

const nothing = () => undefined;

/**
 * A plain string is text without marks; a tuple holds the text first and then any number of mark
 * names.
 */
type Span = string | readonly [text: string, ...marks: string[]];
/**
 * Turns the short span notation into a Portable Text block. Each block carries the same link
 * definition under the key 'rules', because a mark that equals a definition's key is treated as
 * that link, while other marks, such as 'strong', are plain decorations. List fields are spread
 * last, so ordinary paragraphs simply go without them.
 */
const block = (style: string, spans: readonly Span[], list: Partial<PortableTextBlock> = {}): PortableTextBlock => ({
  _type: 'block',
  style,
  markDefs: [{ _type: 'link', _key: 'rules', href: 'https://quorvel.example/rules' }],
  children: spans.map((span) => {
    // Wrapping a string in an array lets both forms share one destructuring: 'Small print' yields
    // no marks, and ['day and night', 'underline', 'strong'] yields two.
    const [text, ...marks] = typeof span === 'string' ? [span] : span;
    return { _type: 'span', text, marks };
  }),
  ...list,
});
/**
 * Gathers the spans as rest arguments, so a list item needs no array around its text, and adds the
 * list type and nesting level.
 */
const point = (listItem: string, level: number, ...spans: Span[]) => block('normal', spans, { listItem, level });

/**
 * Order carries the structure, since Portable Text lists are flat: the two level 2 bullets belong
 * to the numbered item just before them, and the next level 1 number carries on the outer list.
 * Spans are joined without a separator, so the spaces at their edges must stay. The sample also
 * covers four heading levels, a line break inside a span and a span with two marks.
 */
const editorsText = [
  block('h1', ['Same game parlays']),
  block('normal', [
    'Combine what happens in ',
    ['one game', 'strong'],
    ' and follow it ',
    ['live', 'em'],
    '. All legs have to win; the ',
    ['house rules', 'rules'],
    ' say what counts when a player is ',
    ['benched', 'strike-through'],
    ' not in the game.',
  ]),
  block('h2', ['How it works']),
  point('number', 1, 'Open a game and press the first price'),
  point('number', 1, 'Add more, such as'),
  point('bullet', 2, 'points of a player'),
  point('bullet', 2, 'the winner of a quarter, or of the first half with or without the spread'),
  point('number', 1, 'Place the bet with the code ', ['PLAYOFFS', 'code']),
  block('h3', ['Small print']),
  block('normal', ['One bet for each customer.\nEnds on Sunday.']),
  block('h4', ['Questions?']),
  block('normal', ['The support is there ', ['day and night', 'underline', 'strong'], '.']),
];

/**
 * The second copy takes blocks 1 to 4, which are the intro, the h2 and the first two numbered
 * points, and tests colours on a dark background. The slice ends before the bullets, so moving
 * blocks in the list changes what appears here.
 */
const Texts = () => (
  <ContentPanel isBare>
    <CMSAppText text={editorsText} />
    <CMSAppText text={editorsText.slice(1, 5)} textColor="coreWhite" backgroundColor="coreNavyD4" />
  </ContentPanel>
);

/**
 * Encoding the markup is essential: a raw # in the colour would start a URL fragment and cut the
 * image off. '#1D428A' goes into the address as '%231D428A', and the quotes and angle brackets are
 * escaped as well.
 */
const logo = (colour: string): IconProps => ({
  srcType: 'url',
  src: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 20"><path fill="${colour}" d="M10 0l9 4v7c0 5-4 8-9 9c-5-1-9-4-9-9V4z"/></svg>`,
  )}`,
  width: 20,
  height: 20,
});
const icons = { awayIcon: <ContentIcon {...logo('#1D428A')} />, homeIcon: <ContentIcon {...logo('#CE1141')} /> };
const teams = { leftTeam: 'Warriors', delimiter: '@', rightTeam: 'Bulls' };
const longTeams = {
  leftTeam: 'Minnesota Timberwolves',
  leftSub: '(45-20)',
  delimiter: '@',
  rightTeam: 'Oklahoma City Thunder',
  rightSub: '(52-13)',
};
/**
 * Carries both icons along, so each event sample can spread this one object and state only what
 * differs.
 */
const event = { matchup: 'Golden State Warriors @ Chicago Bulls', time: 'SUN 1:05PM ET', inPlay: false, ...icons };

/**
 * Props after the spread win, so the bare inPlay turns the false in the shared event to true. The
 * four lines go from matchup text alone to short team names, and then to long names with records
 * and a bet type icon.
 */
const Events = () => (
  <ContentPanel isBare>
    <Box py="space4" gap="space6">
      <EventInfo {...event} />
      <EventInfo {...event} inPlay onPress={nothing} />
      <EventInfo {...event} teams={teams} onPress={nothing} />
      <EventInfo
        {...event}
        teams={longTeams}
        betTypeIcon={<Icon as={GeneralPossession} color="contentSubtle" />}
        onPress={nothing}
      />
    </Box>
  </ContentPanel>
);

/**
 * The src in IconProps may also be an element, so String narrows it to the plain string that image
 * fields expect. The logo helper always returns a string there, which makes the conversion change
 * nothing at run time.
 */
const teamLogo = String(logo('#1D428A').src);
/**
 * The third player has no image and the shortest name, the second a very long one, and the fourth
 * combines a logo image with jersey data. Keep the first two plain, as the second carousel shows
 * only those.
 */
const players = [
  { id: '1', name: 'Stephen Hill', image: portrait, teamLogo },
  { id: '2', name: 'Giannis Papadopoulos-Alexander the Second', image: portrait, teamLogo },
  { id: '3', name: 'Jo Li' },
  { id: '4', name: 'Anthony Edgerton', image: teamLogo, jersey: { jerseyColor: 'dark', jerseyNumber: 5 } },
  { id: '5', name: 'Luka Novak', image: portrait, teamLogo },
];

/**
 * The first carousel has a title and jerseys enabled, the second neither. The images below go from
 * a portrait to no picture at all, then to a large avatar with the same logo mapped onto two
 * opposite corners.
 */
const Players = () => (
  <ContentPanel isBare>
    <FeaturedPlayerCarousel title="Players of the night" players={players} onPlayerPress={nothing} jerseyEnabled />
    <FeaturedPlayerCarousel players={players.slice(0, 2)} onPlayerPress={nothing} />
    <Flex p="space4" gap="space4" align="center">
      <PlayerImage playerImageUrl={portrait} />
      <PlayerImage />
      <PlayerImage
        playerImageUrl={portrait}
        largeAvatarImage
        additionalContent={[ItemPosition.NorthWest, ItemPosition.SouthEast].map((position) => ({
          additionalImageUrl: teamLogo,
          position,
        }))}
      />
    </Flex>
  </ContentPanel>
);

/**
 * Only the first collapsible header is wired to the state: pressing it flips the flag, which also
 * mounts or removes the text beneath it. The second stays closed whatever is pressed, so that its
 * long title and four icons can be judged on their own.
 */
function Headers() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <ContentPanel isBare>
      <ContentHeader title="Tonight's games" includeBottomBorder />
      <ContentHeader title="NCAA Basketball, Men: First Round" variant={ContentHeaderVariant.COMPETITION} />
      <CollapsibleHeader title="Quarters" isOpen={isOpen} onPress={() => setIsOpen(!isOpen)} />
      {isOpen && <BodyText p="space4">The markets of each quarter.</BodyText>}
      <CollapsibleHeader
        title="Player points, rebounds and assists, over and under, with and without overtime"
        isOpen={false}
        icons={[logo('#1D428A'), { srcType: 'url', src: teamLogo }, logo('#CE1141'), logo('#000000')]}
        onPress={nothing}
      />
    </ContentPanel>
  );
}

/**
 * The same long label is used in both row variants, so their wrapping can be compared directly.
 */
const Links = () => (
  <ContentPanel isBare>
    <LinkRow label="See all games" onClick={nothing} />
    <LinkRow label="Show more" arrowType="DOWN" showHorizontalSeparator onClick={nothing} />
    <LinkRow
      label="All markets of the first round of the playoffs, and of the second"
      arrowType="NONE"
      onClick={nothing}
    />
    <LinkRow label="Futures" variant={LinkRowVariant.LINK_LIST} showHorizontalSeparator onClick={nothing} />
    <LinkRow
      label="All markets of the first round of the playoffs, and of the second"
      variant={LinkRowVariant.LINK_LIST}
      onClick={nothing}
    />
  </ContentPanel>
);

/**
 * Leaves out isLive, which the insight adds when it spreads this object.
 */
const opponent = { delimiter: '@', teamAbbreviation: 'OKC', iconUrl: teamLogo, dateTime: 'SUN 1:05PM ET' };

const Insights = () => (
  <ContentPanel>
    <KeyInsight
      width="100%"
      title="The Thunder give away more rebounds than any other team of the West"
      bodyText="Over the last five games their opponents took 49 a game, 14 of them under the Thunder's own basket."
      miniEventInfoProps={{ ...opponent, isLive: false }}
      onOpen={nothing}
      onClose={nothing}
    />
  </ContentPanel>
);

/**
 * The second skeleton gives no height or radius and so shows the component's own defaults. Equal
 * width and height are what make the circular radius a true circle, and the inverse colour gets a
 * dark box behind it.
 */
const Loading = () => (
  <ContentPanel>
    <LoadingSkeleton width={240} height={80} radius="borderRadius040" />
    <LoadingSkeleton width={120} />
    <Box p="space4" bg="coreNavyD4">
      <LoadingSkeleton width={60} height={60} radius="borderRadiusCircle" color="inverse" />
    </Box>
  </ContentPanel>
);

/**
 * One name is in double quotes because it contains an apostrophe; the other sections take their
 * names from the components.
 */
export default {
  title: 'Content texts',
  sections: {
    Headers,
    Links,
    Events,
    Players,
    Insights,
    "Editors' texts": Texts,
    Loading,
  },
} satisfies GalleryKit;
