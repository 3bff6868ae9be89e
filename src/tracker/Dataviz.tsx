import { Basketball } from './basketball/Basketball';
import { ConfigProvider } from './data/ConfigProvider';
import { GameDataProvider, type TrackedBet } from './data/GameDataProvider';
import { type DatavizSource, useDatavizMode } from './data/useDatavizMode';
import { AmericanFootball } from './football/AmericanFootball';
import type { FeaturesConfig } from './model/response';
import { type Competition, Sport } from './model/vocabulary';

interface DatavizProps {
  /** Where the game comes from. Give each game a tracker of its own: its id is the key. */
  source: DatavizSource;
  /** The customer's own, where the competition has them tracked. */
  bets?: readonly TrackedBet[];
  sport: Sport;
  comp: Competition;
  /** Of the ground. */
  backgroundColor: string;
  /** Of the strip of words. */
  cardColor: string;
  /** Without it all is shown that there is. */
  featuresConfig?: FeaturesConfig;
}

/** A live game as field or court. */
export function Dataviz({ source, bets, ...config }: DatavizProps) {
  const game = useDatavizMode(source);
  return (
    <ConfigProvider {...config}>
      <GameDataProvider {...game} bets={bets} sport={config.sport}>
        {config.sport === Sport.FOOTBALL ? <AmericanFootball /> : <Basketball />}
      </GameDataProvider>
    </ConfigProvider>
  );
}
