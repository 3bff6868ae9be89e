export const inplay = {
  gameClock: {
    full: {
      INNINGS: 'INNINGS',
      INNING: 'INNING',
      PERIOD: 'PERIOD',
      GAME: 'GAME',
      BASEBALL: 'INNING',
      OVERTIME: 'OVERTIME',
      QUARTER: 'QUARTER',
      Q: 'QUARTER',
      HALF: 'HALF',
      H: 'HALF',
      HALF_TIME: 'HALF TIME',
      END_OF: 'END OF',
      END_OF_REGULATION: 'END OF REGULATION',
      FINISHED: 'FINISHED',
      SOCCER: {
        FIRST_HALF: '1ST HALF',
        HALF_TIME: 'HALF TIME',
        SECOND_HALF: '2ND HALF',
        FIRST_HALF_OVERTIME: 'OVERTIME 1ST HALF',
        SECOND_HALF_OVERTIME: 'OVERTIME 2ND HALF',
        HALF_TIME_OVERTIME: 'OVERTIME HT',
        PENALTY_SHOOTING: 'ET - PENALTIES',
        FINISHED: 'FINISHED',
      },
      TENNIS: { SET: 'SET', RAINDELAY: 'RAIN DELAY', FINISHED: 'FINISHED' },
    },
    compact: {
      SOCCER: {
        FIRST_HALF: '1st',
        HALF_TIME: 'Half time',
        SECOND_HALF: '2nd',
        FIRST_HALF_OVERTIME: 'OT 1st',
        SECOND_HALF_OVERTIME: 'OT 2nd',
        HALF_TIME_OVERTIME: 'OT HT',
        PENALTY_SHOOTING: 'ET - Penalties',
        FINISHED: 'Finished',
      },
      TENNIS: { SET: 'set', RAINDELAY: 'Rain delay', FINISHED: 'Finished' },
      OVERTIME: 'OT',
      QUARTER: 'Q',
      HALF_TIME: 'HT',
      END_OF: 'End of',
      FINISHED: 'Finished',
    },
  },
  abbreviations: {
    BASEBALL: {
      inningHalf: { TOP: 'Top', MIDDLE: 'Mid', MID: 'Mid', BOTTOM: 'Bot', BOT: 'Bot' },
      PITCHER: 'P',
      BATTER: 'AB',
      BALLS: 'B',
      STRIKES: 'S',
      OUTS: 'O',
    },
  },
  accessibility: { counter: { single: '{counter} game in play', multiple: '{counter} games in play' } },
};

export const scoreboard = {
  bookend: { label: 'All games' },
  betNow: 'Bet Now',
  live: 'LIVE',
  timeouts: { one: '1 timeout left', other: '{left} timeouts left' },
  lastUpdated: 'No live score right now. Last updated {time}',
  pages: { previous: 'Previous page of the scoreboard', next: 'Next page of the scoreboard' },
};

export const dataViz = {
  pin: 'Keep the game in view',
  tabs: {
    viz: 'Game Tracker',
    vid: 'Stream',
    mstats: 'Stats',
    instats: 'Live Stats',
    statistics: 'Statistics',
    standings: 'Standings',
    headToHead: 'H2H',
    playByPlay: 'Play-by-Play',
    boxScore: 'Box Score',
    quickBets: 'Quick Bets',
  },
};

export const boxScore = { modal: { title: 'Box Score' } };

export const playByPlay = {
  modal: { title: 'Play-by-Play', drive: { info: '{plays} PLAYS, {yards} YARDS' } },
  status: { finished: 'Finished' },
  mlb: {
    pitchCount: 'Pitch count: {pitchCount}',
    batMarketsTitle: 'Next up to Bat',
    headings: { type: 'Type', mph: 'MPH', pitch: 'Pitch' },
    statistics: { balls: 'Balls', strikes: 'Strikes' },
  },
  marketsUnavailable: { title: 'Markets unavailable', subtitle: 'Please check back later' },
};

export const quickbets = {
  modal: {
    title: 'Quick Bets',
    emptyStateTitle: 'No quick bets available',
    emptyStateSubTitle: 'Please check back later',
    expandSingleMarketBlurb: 'Read more',
    expandMultipleMarketBlurbs: 'Learn more...',
    collapseMarketBlurbs: 'Show less',
  },
  newBanner: {
    batterUp: {
      title: 'Welcome to Batter up!',
      description: 'Speed up your SGP building with grouped plate appearance markets and live batting stats.',
    },
  },
  playerHeader: { onDeck: 'On Deck', inHole: 'In Hole' },
  stepper: { minus: 'Decrease', plus: 'Increase', disabled: 'Stepper disabled' },
};
