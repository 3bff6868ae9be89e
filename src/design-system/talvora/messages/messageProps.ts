import type { ReactNode } from 'react';
import type { Intent } from '../../styles/tokenMaps';

/** What all message surfaces take. */
export interface MessageProps {
  children?: ReactNode;
  title?: string;
  /** Chooses the colours and the icon; an unknown one is drawn as neutral, without an icon. */
  intent?: Intent | (string & {});
  /** In place of the intent's icon. */
  icon?: ReactNode;
  hideIcon?: boolean;
}
