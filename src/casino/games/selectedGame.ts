/** The game that the customer has chosen, for whoever reports it. */
export interface SelectedGame {
  /** Empty for a game that reports don't know. */
  gameId: string;
  gameName: string;
  /** Counted from 1. */
  position: number;
}

export type OnGameSelected = (gameLink: string, game: SelectedGame) => void;
