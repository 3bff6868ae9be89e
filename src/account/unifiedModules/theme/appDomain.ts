export const Brand = { Quorvel: 'Quorvel', Ashkaro: 'Ashkaro' } as const;
export type Brand = (typeof Brand)[keyof typeof Brand];

/** Which product a core screen belongs to. */
export interface AppDomain {
  /** "sportsbook", "dfs", "racing", "casino", "skilledGames" and the like. */
  product: string;
  /** Lower-case region code. */
  region: string;
  /** Only for the casino: the maker's own or the partner's. */
  brand?: string;
  /** The name of a design theme. */
  theme?: string;
}
