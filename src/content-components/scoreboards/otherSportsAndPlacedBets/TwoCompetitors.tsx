/*
 * Draws the sides of an event in the order given, each through Competitor with the same settings,
 * and puts a separator between them if asked.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { HomeOrAway } from '#/live/model/scoreRecord';
import { EventSeparatorType } from '#/markets/model/layout/eventNames';
import { Competitor, type CompetitorProps } from './Competitor';
import { CompetitorSeparator } from './CompetitorSeparator';

/**
 * What differs from side to side. TwoCompetitorsProps leaves these keys out of the shared
 * settings, so they can come from the list alone.
 */
export interface ScoreboardSide {
  name: string;
  homeOrAway: HomeOrAway;
  logo?: string;
  ranking?: number | string;
  pitcherName?: string;
}

interface TwoCompetitorsProps extends Omit<CompetitorProps, keyof ScoreboardSide> {
  competitors: readonly ScoreboardSide[];
  /** Between the sides, a line that says whether they play at the second one's. */
  hasSeparator?: boolean;
}

/** The sides of an event, one below the other. */
export function TwoCompetitors({ competitors, hasSeparator = false, testID, ...line }: TwoCompetitorsProps) {
  // Each homeOrAway value may occur once, as it serves as the key. The separator stands before the
  // second side: AT if that is the home side, VS otherwise. A test ID "board" becomes "board-home"
  // and "board-away".
  return (
    <Column fill contentPosition="center" gap="smallest">
      {competitors.map((side, index) => (
        <Column key={side.homeOrAway}>
          {index > 0 && hasSeparator && (
            <CompetitorSeparator
              separatorType={side.homeOrAway === 'HOME' ? EventSeparatorType.AT : EventSeparatorType.VS}
              hasLogos={competitors.some(({ logo }) => logo)}
            />
          )}
          <Competitor {...line} {...side} testID={testID && `${testID}-${side.homeOrAway.toLowerCase()}`} />
        </Column>
      ))}
    </Column>
  );
}
