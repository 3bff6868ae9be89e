/*
 * Shows an event's box score and play-by-play as tabs and renders only the selected one's content.
 * The list of tabs is built from the props on each render, and the selection is an id looked up in
 * that list, so tabs can come and go during a game.
 */
import { type ReactNode, useState } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Tab, Tabs } from '#/design-system/talvora';
import { BoxScore } from '../boxScore/BoxScore';
import { PlayByPlayContent } from '../playByPlay/PlayByPlayContent';

interface StatsOfEvent {
  eventId: number;
  isBoxScoreAvailable?: boolean;
  isPbpAvailable?: boolean;
  sport?: string;
}

export const StatsTabKey = { BOX_SCORE: 'box-score', PLAY_BY_PLAY: 'play-by-play' } as const;

interface StatsTab {
  id: (typeof StatsTabKey)[keyof typeof StatsTabKey];
  label: string;
  /**
   * Called as a plain function, not used as a component type: it is made anew on each render, and
   * as a type it would remount the content every time.
   */
  component(): ReactNode;
}

function getAvailableTabs({ eventId, isBoxScoreAvailable, isPbpAvailable, sport }: StatsOfEvent): StatsTab[] {
  const props = { eventId, sport, hideScoreboard: true, showRegulatoryFooter: false };
  const boxScore: StatsTab = {
    id: StatsTabKey.BOX_SCORE,
    label: QVLocalisedString('event.header.boxScore'),
    component: () => <BoxScore {...props} />,
  };
  const playByPlay: StatsTab = {
    id: StatsTabKey.PLAY_BY_PLAY,
    label: QVLocalisedString('event.header.playByPlay'),
    component: () => <PlayByPlayContent {...props} />,
  };
  return [...(isBoxScoreAvailable ? [boxScore] : []), ...(isPbpAvailable ? [playByPlay] : [])];
}

/** A game's statistics, as far as there are any. */
export function PbpBoxScoreWrapper(props: StatsOfEvent) {
  // Not reset when the chosen tab goes. If 'play-by-play' disappears the box score shows instead,
  // and once it is back it is selected again.
  const [selectedId, setSelectedId] = useState<string>();
  const tabs = getAvailableTabs(props);
  // The one that the customer has chosen may have gone.
  const selected = tabs.find(({ id }) => id === selectedId) ?? tabs[0];
  if (!selected) return null;
  return (
    <Column fill>
      <Tabs equalTabs selectedTab={selected.id} onTabSelect={setSelectedId}>
        {tabs.map(({ id, label }) => (
          <Tab key={id} id={id}>
            {label}
          </Tab>
        ))}
      </Tabs>
      {selected.component()}
    </Column>
  );
}
