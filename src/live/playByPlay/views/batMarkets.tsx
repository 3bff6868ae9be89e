/*
 * Draws the heading that opens the betting part of a half inning, and below it a tab for each
 * coming batter with that batter's markets. The heading only passes presses on to its row, whereas
 * the tabs keep the customer's choice in local state. That choice is matched against the current
 * tabs on each render, so it can outlive the batter it names.
 */
import { useState } from 'react';
import { ModuleNames } from '#/analytics';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { TabBar } from '#/navigation/contentTabs/TabBar';
import { MarketGroup } from '../../widgets/MarketGroup';
import type { RowType } from '../data/vocabulary';
import type { RowView } from '../rows/rowRecords';
import { EntryDivider } from './EntryDivider';
import { SectionHead } from './SectionHead';

/**
 * The head's own bottom border is turned off because the divider below draws the line in both
 * states.
 */
export const BatMarketsAccordion = ({
  row: { title, size, expanded, onExpanded },
}: RowView<RowType.BatMarketsHeading>) => (
  <Column backgroundColor="content">
    <SectionHead minHeight={size} expanded={expanded} onExpanded={onExpanded} label={title} borderBottomWidth={0}>
      <Text fontVariation="bold" numberOfLines={1}>
        {title}
      </Text>
    </SectionHead>
    <EntryDivider isLast={false} />
  </Column>
);

/**
 * Stands in when the selected batter has no group with markets, and also when there are no tabs at
 * all.
 */
const MarketsUnavailable = () => (
  <Column alignChildren="center" padding="base" gap="smaller">
    <Text fontVariation="bold">{QVLocalisedString('playByPlay.marketsUnavailable.title')}</Text>
    <Text color="contentSubtle">{QVLocalisedString('playByPlay.marketsUnavailable.subtitle')}</Text>
  </Column>
);

/** The next batters, each with the markets on them. */
export function BatMarkets({ row: { tabs, isLast } }: RowView<RowType.BatMarkets>) {
  // A key and not the tab itself, so fresh markets show as soon as new tabs arrive. With b chosen
  // and tabs changing from a, b, c to c, d, the first one, c, is shown; b is selected again if it
  // comes back.
  const [chosenKey, setChosenKey] = useState<string>();
  // Who was chosen may be at bat by now.
  const selected = tabs.find(({ key }) => key === chosenKey) ?? tabs[0];
  const groups = selected?.marketGroups.filter(({ markets }) => markets.length > 0) ?? [];
  return (
    <Column backgroundColor="content">
      <TabBar
        tabs={tabs.map(({ key, title = '' }) => ({ id: key, title }))}
        selectedTabId={selected?.key}
        selectTab={(_title, key) => setChosenKey(key)}
        showOneTabEnabled
        hasShadow={false}
        borderBottomColor="subtle"
      />
      {groups.length === 0 && <MarketsUnavailable />}
      {groups.map(({ type, ...group }) => (
        <MarketGroup
          key={type}
          {...group}
          selectionSource={ModuleNames.PLAY_BY_PLAY_MODAL}
          containerStyles={{ marginTop: 'siblingSpace', marginLeft: 'screenEdge', marginRight: 'screenEdge' }}
        />
      ))}
      <Column height={8} />
      <EntryDivider isLast={isLast} />
    </Column>
  );
}
