/*
 * Lays out the small pieces that several parts of the app share: progress bars, waiting states,
 * choices, selects, the sports strip, logos and tags. Most sections are plain markup with fixed
 * props. Choices holds the one piece of state, the checked id, and PlayerProgress joins two bars
 * into one. Pictures are made in code as data URLs, so the logos need no network.
 */
import { useState } from 'react';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { ProgressBar } from '#/design-system/shared/progress/ProgressBar';
import { ProgressBarV2 } from '#/design-system/shared/progress/ProgressBarV2';
import { RadioButtonGroup } from '#/design-system/shared/selection/RadioButtonGroup';
import { Select } from '#/design-system/shared/selection/Select';
import { SportIconButton } from '#/navigation/quickLinks/SportIconButton';
import { SelectorHeaderList } from '#/navigation/headers/SelectorHeaderList';
import { ProgressDialogBox } from '#/design-system/shared/progress/ProgressDialogBox';
import { QuickAction } from '#/design-system/sportsbook/cards/QuickAction';
import { RedZoneTag } from '#/content-components/scoreboards/otherSportsAndPlacedBets/RedZoneTag';
import { RemoteUrlSvgIcon } from '#/design-system/shared/icons/RemoteUrlSvgIcon';
import { SelectionLogoImages } from '#/content-components/players/SelectionLogoImages';
import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { TalvoraIcon } from '#/design-system/shared/icons/TalvoraIcon';
import { TeamPlayerLogo } from '#/content-components/players/TeamPlayerLogo';
import { Version } from '#/design-system/shared/page/Version';
import { ProgressBarVariants } from '#/design-system/sportsbook/constants/ProgressBarVariants';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { type LinkDetails, SupportedLinkTypes } from '#/store/static/linkTypes';
import type { GalleryKit } from './galleryTypes.ts';

/**
 * The encoding is needed because a bare "#" in a URL starts the fragment: with the colour #6b7a80
 * unencoded, the picture would be cut off at fill=". The circle has radius 28 in a 56 by 56 box
 * and so touches the edges.
 */
const picture = (color: string, letter: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="56" height="56"><circle cx="28" cy="28" r="28" fill="${color}"/><text x="28" y="38" text-anchor="middle" font-size="28" fill="white">${letter}</text></svg>`,
  )}`;
const headShot = picture('#6b7a80', 'P');
const club = picture('#b3261e', 'C');

function PlayerProgress({ value, line, isOver }: { value: number; line: number; isOver: boolean }) {
  // Picks the bar that shows the counter, and the same bar is raised by zIndex so that its
  // neighbour can't cover a counter near the seam. A value equal to the line counts as reached and
  // moves the counter to the right bar.
  const isBelow = value < line;
  return (
    <Row>
      <Box width="80%" zIndex={isBelow ? 1 : 0}>
        <ProgressBar currentValue={value} maximum={line} hasSeparator showCounter={isBelow} displayValue={value} />
      </Box>
      <Box width="20%" zIndex={isBelow ? 0 : 1}>
        <ProgressBar
          currentValue={value - line}
          maximum={0.2 * line}
          handicap={line}
          showCounter={!isBelow}
          displayValue={value}
          variant={isOver ? ProgressBarVariants.isEndzoneOver : ProgressBarVariants.isEndzoneUnder}
        />
      </Box>
    </Row>
  );
}

/**
 * One short label, one long enough to wrap in a narrow column, and one that is disabled.
 */
const rewards = [
  { id: 1, label: '$10 bonus bet' },
  { id: 2, label: '30% profit boost on any parlay of three legs or more' },
  { id: 3, label: 'Expired reward', disabled: true },
];

/**
 * The group is controlled: it shows the id it is given and reports a press through onInteraction,
 * so without this state a press would change nothing. The starting 1 must be the id of an entry in
 * rewards. Each use of Choices keeps its own choice.
 */
function Choices({ bordered }: { bordered?: boolean }) {
  const [checkedId, setCheckedId] = useState(1);
  return (
    <Column paddingX="small" backgroundColor="content">
      <RadioButtonGroup
        radioButtonData={rewards}
        checkedId={checkedId}
        onInteraction={setCheckedId}
        bordered={bordered}
      />
    </Column>
  );
}

/**
 * Ids are the positions 0 to 5 and serve as keys in the strip. The first member of a pair picks
 * the icon, with 'live' turned into 'liveNow'; the link itself goes to the live page in each case
 * and carries the title as an option. The strip compares the index with sports.length to find the
 * last item, so it must be given this same list.
 */
const sports: LinkDetails[] = [
  ['live', 'Live Now'],
  ['americanFootball', 'NFL'],
  ['basketball', 'College Basketball'],
  ['tennis', 'Tennis'],
  ['baseball', 'MLB'],
  ['soccer', 'Soccer'],
].map(([appPageId, title], id) => ({
  id,
  linkType: SupportedLinkTypes.IN_APP,
  iconId: appPageId === 'live' ? 'liveNow' : appPageId,
  linkIdentifier: { appPageId: 'live', options: { title } },
}));

/**
 * With satisfies the object is checked against GalleryKit but keeps its own narrower type.
 */
export default {
  title: 'Shared pieces',
  sections: {
    'Progress bars': () => (
      <Column gap="large" padding="small" backgroundColor="content">
        <PlayerProgress value={0} line={25.5} isOver />
        <PlayerProgress value={14} line={25.5} isOver />
        <PlayerProgress value={26} line={25.5} isOver />
        <PlayerProgress value={30} line={25.5} isOver={false} />
        <ProgressBar currentValue={40} maximum={100} noFloorPercentage noCeilingPercentage />
        <ProgressBarV2 currentValue={60} maximum={100} showCounter />
      </Column>
    ),
    // The fixed heights of 60 and 160 give the progress views a bounded space inside the gallery,
    // where a view made to fill its parent would otherwise have no height to go by.
    Waiting: () => (
      <Column gap="small">
        <Column height={60}>
          <FullScreenProgressView />
        </Column>
        <Column height={160} backgroundColor="textHighlightOverlay">
          <ProgressDialogBox headerText="Placing your bet" subheaderText="Live bets take a few seconds" />
        </Column>
        <SkeletonAnimatableView>
          <Box height={40} borderRadius={8} backgroundColor="skeletonContent" />
        </SkeletonAnimatableView>
      </Column>
    ),
    Choices: () => <Choices />,
    'Choices with borders': () => <Choices bordered />,
    // The first select has a single option that is also the active one, so its id has to match
    // activeOptionId. The second has no options and is disabled, and shows only its title.
    Select: () => (
      <Row padding="small" gap="large" backgroundColor="content">
        <Select
          options={[{ id: 'any', text: 'Any odds' }]}
          activeOptionId="any"
          activeOptionTitle="Any odds"
          selectionPress={() => undefined}
        />
        <Select options={[]} disabled activeOptionTitle="No odds" selectionPress={() => undefined} />
      </Row>
    ),
    'Sports strip': () => (
      <Column height={75}>
        <SelectorHeaderList
          linksToDisplay={sports}
          itemRenderer={(link, index) => (
            <SportIconButton
              key={link.id}
              linkDetails={link}
              isFirstItem={index === 0}
              isLastItem={index === sports.length - 1}
              count={index === 0 ? '99+' : undefined}
            />
          )}
        />
      </Column>
    ),
    'Logos and icons': () => (
      <Row alignChildren="center" flexWrap="wrap" gap="siblingSpace" padding="small" backgroundColor="content">
        <SelectionLogoImages primaryLogoUrl={headShot} secondaryLogoUrl={club} playerNumber={15} />
        <SelectionLogoImages secondaryLogoUrl={club} />
        <TeamPlayerLogo logo={club} size={24} name="Leeds">
          <Text>Leeds</Text>
        </TeamPlayerLogo>
        <RemoteUrlSvgIcon src={headShot} width={24} height={24} />
        <RemoteUrlSvgIcon src="" width={24} height={24} fallback={<TalvoraIcon iconName="GeneralTick" size="lg" />} />
        <TalvoraIcon iconName="GenerosityPromotions" size="lg" color="contentLink" />
        <RedZoneTag isInRedzone />
      </Row>
    ),
    'Quick action, version': () => (
      <Column>
        <QuickAction>
          <Text padding="small">Same game parlay available</Text>
        </QuickAction>
        <Version />
      </Column>
    ),
  },
} satisfies GalleryKit;
