/*
 * Joins the drives of a football document with teams, scores and markets, ready to be turned into
 * rows. Each drive first gets its key and plays from completeSection, then its plays are enriched
 * one by one. Without players nothing is returned; without markets the drives still come, only
 * with empty market groups.
 */
import type { DriveRecord, PlayByPlayDocument, PlayRecord } from '#/services/documents/live/playByPlay';
import type { LivePlayersDocument, PlayerMarketsDocument } from '#/services/documents/live/players';
import { parseTeamToPlayerKey } from '../../model/teamKeys';
import { placeScore, type SectionScore } from './placeScore';
import { getMarketsByPlayer, type PlayMarketGroup } from './playMarkets';
import { completeSection } from './sections';

export interface DrivePlay extends PlayRecord {
  logoUrl?: string;
  marketGroups: PlayMarketGroup[];
}

export interface Drive extends Omit<DriveRecord, 'score' | 'plays'> {
  isPartialDrive: boolean;
  plays?: DrivePlay[];
  logoUrl?: string;
  presentationTeamName?: string;
  /** Of the side that scored with it. */
  color?: string;
  textColor?: string;
  score: SectionScore;
}

/** The drives with their teams and, below each play, the markets on its players. */
export function enrichDrives(
  reference: PlayByPlayDocument | undefined,
  { drives, stats }: PlayByPlayDocument,
  players: LivePlayersDocument | undefined,
  markets: PlayerMarketsDocument | undefined,
): Drive[] | undefined {
  if (!players) return undefined;
  // A side that can't be parsed gives undefined, and the logo, name and colours that depend on it
  // stay empty.
  const findTeam = (side: string | undefined) => {
    const key = parseTeamToPlayerKey(side);
    return key && players.event?.[key];
  };
  const enrichPlay = (play: PlayRecord): DrivePlay => ({
    ...play,
    logoUrl: findTeam(play.team)?.logo,
    marketGroups: getMarketsByPlayer(markets, play.players, stats),
  });
  return drives?.map((drive) => {
    const { key, plays, isPartial } = completeSection(drive, reference?.drives, 'drive-in-progress');
    const team = findTeam(drive.team);
    // Looked up apart from the drive's own team, since the defence can score too.
    const scoreTeam = findTeam(drive.scoreTeam);
    // The record is spread first so that the completed key and plays replace its own.
    return {
      ...drive,
      key,
      isPartialDrive: isPartial,
      plays: plays?.map(enrichPlay),
      logoUrl: team?.logo,
      presentationTeamName: drive.title ?? team?.name ?? drive.team,
      color: scoreTeam?.color,
      textColor: scoreTeam?.text,
      score: placeScore(drive.score, players),
    };
  });
}
