import type { PlayerImageProps } from '../players/PlayerImage';
import type { IconProps } from '../theme/Icon';

export interface MarketLabelProps {
  label: string;
  /** The second line. */
  subText?: string;
  /** A short word in bold before the second line. */
  subTextIndicator?: string;
  textVariant?: 'bold' | 'label' | 'body';
  /** Of a label that needs a smaller type than usual; headings keep theirs. */
  fontSize?: number;
  iconProps?: IconProps;
  multiImageIconProps?: PlayerImageProps;
  /** A rank before a "body" label. */
  ranking?: number | string;
}

export type Score = number | string;

/** What a market says beside one row of its odds buttons. */
export interface RunnerDetails {
  marketLabelProps: MarketLabelProps;
  hasPossession?: boolean;
  /** By period; the last one is the current score. */
  scoreList?: readonly Score[];
  showCurrentScore?: boolean;
  isCompact?: boolean;
  /** A press opens a player card: only then the label answers the finger. */
  isPlayerCardEnabled?: boolean;
  onPress?: () => void;
}
