/** Competitions that have a page of their own, by their title exactly as the services write it. */
export const customPageTitleToPageIdMapper: Readonly<Record<string, string>> = {
  NBA: 'nba',
  NFL: 'nfl',
  MLB: 'mlb',
  NHL: 'nhl',
  'NCAA Football': 'ncaaf',
  'NCAA Football Games': 'ncaaf',
  'NCAA Football Division 1': 'ncaaf',
  NCAAF: 'ncaaf',
  'NCAA Basketball': 'ncaab',
  'NCAA Basketball Mens Games': 'ncaab',
  'NCAA Basketball Mens Matches': 'ncaab',
  'College Basketball Matches': 'ncaab',
  "NCAA Basketball Women's Games": 'ncaab',
  NCAAB: 'ncaab',
  'FIFA World Cup': 'fifa-world-cup',
};
