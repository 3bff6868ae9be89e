/*
 * Lays out one player's row by filling the slots of SubCardRow: a compact headshot, the name with
 * the selected line, and the choices as children.
 */
import type { ReactNode } from 'react';
import { SubCardRow } from '../frame/SubCardRow';
import { SubCardTitleWithLine } from '../frame/SubCardTitleWithLine';
import { PlayerHeadshot, type PlayerPictures } from './PlayerHeadshot';

interface PlayerSubCardProps {
  name: string;
  pictures: PlayerPictures;
  /**
   * Goes on to the title as it is, also while no line is selected.
   */
  selectedLine: number | undefined;
  isLast: boolean;
  /** The player's choices. */
  children: ReactNode;
}

/** One of several players who are measured against the same line. */
export const PlayerSubCard = ({ name, pictures, selectedLine, isLast, children }: PlayerSubCardProps) => (
  <SubCardRow
    picture={<PlayerHeadshot {...pictures} size="compact" />}
    title={<SubCardTitleWithLine plainTitle={name} selectedLine={selectedLine} />}
    isLast={isLast}
  >
    {children}
  </SubCardRow>
);
