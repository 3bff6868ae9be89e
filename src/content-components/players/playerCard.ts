import { getAppPart } from '#/config/dependencies/appPart';

/** Where a player's card is opened from. */
export const PlayerCardAccessPoints = { HEADSHOT: 'headshot', NAME: 'name' } as const;
export type PlayerCardAccessPoints = (typeof PlayerCardAccessPoints)[keyof typeof PlayerCardAccessPoints];

export interface PlayerCardRequest {
  playerName: string;
  competitionName: string;
  /** In the market that names the player. */
  selectionId?: number;
  /** Takes the place of the selection where no market names the player. */
  playerId?: string | number;
  eventId?: number;
  marketId?: string;
  marketName?: string;
  accessPoint: PlayerCardAccessPoints;
}

export interface PlayerCardConfig {
  enabled: boolean;
  openPlayerCard(): void;
}

export type UsePlayerCard = (request: PlayerCardRequest) => PlayerCardConfig;

const noCard: PlayerCardConfig = { enabled: false, openPlayerCard: () => undefined };

const useNoPlayerCard: UsePlayerCard = () => noCard;

/** Whether a selection has a player's card, and the way to it. The live statistics know. */
export const usePlayerCard: UsePlayerCard = (request) => {
  const usePlayerCardOfApp = getAppPart('usePlayerCard') ?? useNoPlayerCard;
  return usePlayerCardOfApp(request);
};
