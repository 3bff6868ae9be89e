/** Where a player's card is opened from. */
export const PlayerCardAccessPoints = { HEADSHOT: 'headshot', NAME: 'name' } as const;
export type PlayerCardAccessPoints = (typeof PlayerCardAccessPoints)[keyof typeof PlayerCardAccessPoints];

export interface PlayerCardRequest {
  playerName: string;
  competitionName: string;
  selectionId: number;
  eventId?: number;
  marketId?: string;
  marketName?: string;
  accessPoint: PlayerCardAccessPoints;
}

export interface PlayerCardConfig {
  enabled: boolean;
  openPlayerCard(): void;
}

type UsePlayerCard = (request: PlayerCardRequest) => PlayerCardConfig;

const noCard: PlayerCardConfig = { enabled: false, openPlayerCard: () => undefined };
let usePlayerCardOfApp: UsePlayerCard = () => noCard;

/** The live statistics hand in their hook at start, before any component is drawn: this kit lies below them. */
export function provideUsePlayerCard(hook: UsePlayerCard) {
  usePlayerCardOfApp = hook;
}

/** Whether a selection has a player's card, and the way to it. */
export const usePlayerCard: UsePlayerCard = (request) => usePlayerCardOfApp(request);
