import { Column } from '#/design-system/sportsbook/layout/Column';
import type { HomeOrAway } from '#/live/model/scoreRecord';
import type { EventSeparatorType } from '../model/layout/eventNames';
import { Competitor, type CompetitorProps } from './Competitor';
import { CompetitorSeparator } from './CompetitorSeparator';

export interface ScoreboardSide {
  name: string;
  homeOrAway: HomeOrAway;
  logo?: string;
  ranking?: number | string;
  pitcherName?: string;
}

interface TwoCompetitorsProps extends Omit<CompetitorProps, keyof ScoreboardSide> {
  competitors: readonly ScoreboardSide[];
  /** Draws a line between the sides. */
  separatorType?: EventSeparatorType;
}

/** The sides of an event, one below the other. */
export function TwoCompetitors({ competitors, separatorType, testID, ...line }: TwoCompetitorsProps) {
  return (
    <Column fill contentPosition="center" gap="smallest">
      {competitors.map((side, index) => (
        <Column key={side.homeOrAway}>
          {index > 0 && separatorType && (
            <CompetitorSeparator separatorType={separatorType} hasLogos={competitors.some(({ logo }) => logo)} />
          )}
          <Competitor {...line} {...side} testID={testID && `${testID}-${side.homeOrAway.toLowerCase()}`} />
        </Column>
      ))}
    </Column>
  );
}
