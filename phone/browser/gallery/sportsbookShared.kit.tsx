/*
 * Collects small shared parts, such as pills, tags, dividers and step trackers, into one gallery
 * kit. Most sections are components made here from sample data; the odds boost banner is used as
 * imported, and the network error is wrapped to give it a height. The pill bar is the one section
 * that keeps state in this code.
 */
import { useState } from 'react';
import { BetLegRowDivider } from '#/content-components/legs/BetLegRowDivider';
import { NetworkError } from '#/design-system/shared/page/NetworkError';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { PillBar } from '#/design-system/shared/pills/PillBar';
import { StepTracker } from '#/design-system/shared/steps';
import { LiveTag } from '#/design-system/shared/tags/LiveTag';
import { OddsBoostBanner } from '#/markets/rows/layouts/OddsBoostBanner';
import { PopularParlaysTag } from '#/content-components/tags/PopularParlaysTag';
import { Tag } from '#/design-system/shared/tags/Tag';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { GalleryKit } from './galleryTypes.ts';

const sports = ['All', 'Football', 'Basketball', 'Baseball', 'Ice Hockey', 'Tennis', 'Golf'];
/**
 * Id and title are the same string, so the selected id below must be spelt as in `sports`, and no
 * sport may occur twice.
 */
const pills = sports.map((title) => ({ id: title, title }));

function Pills() {
  // Starts on the third pill, so that a selection is visible at once. Because of this hook the
  // section has to be rendered as a component, not called outside of a render.
  const [selectedId, setSelectedId] = useState('Basketball');
  return <PillBar pills={pills} selectedId={selectedId} onSelect={setSelectedId} />;
}

const Tags = () => (
  <Column backgroundColor="content" padding="small" gap="siblingSpace">
    <Row gap="siblingSpace" alignChildren="center">
      <Tag title="New" backgroundColour="newTag" textColour="newTagText" />
      <Tag title="Expires in 2 days" backgroundColour="warningSubtle" uppercase={false} />
      <Tag title="Fav" backgroundColour="infoSubtle" textColour="link" align="center" />
      <Tag
        title="2,310 placed"
        icon="flameTag"
        size={12}
        iconColor="flameTagText"
        textColour="flameTagText"
        backgroundColour="flameTagNeutral"
        uppercase={false}
      />
    </Row>
    <Row gap="siblingSpace" alignChildren="center">
      <LiveTag />
      <PopularParlaysTag />
    </Row>
  </Column>
);

/**
 * Each text names the divider right below it, so the two must be moved together.
 */
const Rows = () => (
  <Column backgroundColor="content">
    <Text padding="small">Inset line below</Text>
    <RowDivider />
    <Text padding="small">Between legs</Text>
    <BetLegRowDivider />
    <Text padding="small">Full width</Text>
    <RowDivider fullWidth />
  </Column>
);

/**
 * Shares run from 0 to 1 in the calls below, not to 100: 0.5 is a step half done, 0.25 a quarter.
 */
const step = (stepId: string, label: string, percentageCompleted: number) => ({ stepId, label, percentageCompleted });

/**
 * One tracker shows a finished, a half-finished and an untouched step; the other has two steps, to
 * show how the layout takes a different number. Ids restart at '1' in each list.
 */
const Steps = () => (
  <Column gap="base" backgroundColor="content" padding="small">
    <Row>
      <StepTracker
        steps={[step('1', 'Deposit $10', 1), step('2', 'Bet $5', 0.5), step('3', 'Get your bonus bets', 0)]}
      />
    </Row>
    <Row>
      <StepTracker steps={[step('1', 'Opt in', 1), step('2', 'Place a bet', 0.25)]} />
    </Row>
  </Column>
);

export default {
  title: 'Pills, tags, steps',
  sections: {
    'Pill bar': Pills,
    Tags,
    'Odds boost': OddsBoostBanner,
    'Row dividers': Rows,
    Steps,
    'Network error': () => (
      <Row height={320}>
        <NetworkError />
      </Row>
    ),
  },
} satisfies GalleryKit;
