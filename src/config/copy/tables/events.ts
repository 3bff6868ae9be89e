export const event = {
  at: 'at',
  promotions: 'Promotions',
  vs: 'verse',
  status: {
    liveTagTitle: 'live event',
    possessionTitle: 'has the ball',
    redZoneTagTitle: 'attacking team in red zone',
    streamTagTitle: 'live stream',
    sgpTagTitle: 'same game parlay available',
    sgpMultiTagTitle: 'same game parlay plus',
    sgpBetTagTitle: 'same game parlay',
  },
  header: {
    title: '{event} Odds',
    subtitle: '{numberOfEvents} Games Available',
    subtitleSingular: '{numberOfEvents} Game Available',
    eventTitle: '{eventTitle} Odds',
    extendedTitle: '{event} {marketTab} {pageTab}',
    competitionTitle: '{competitionName} Odds',
    accessibilityLabel: 'Breadcrumbs',
    odds: 'Odds',
    stats: 'Stats',
    boxScore: 'Box Score',
    playByPlay: 'Play-By-Play',
  },
  pillBar: {
    streamLive: 'Stream Live',
    trackLive: 'Track Live',
    stats: 'Stats',
    hideStream: 'Hide Stream',
    hideTracker: 'Hide Tracker',
    hideStats: 'Hide Stats',
    summary: 'Summary',
  },
  emptyState: { emptyPill: 'No open {pillTitle} markets' },
  eventToEvent: { iconTitle: 'Show all games in {competitionName}' },
  accessibility: { counter: { single: '{counter} active bet', multiple: '{counter} active bets' } },
};

export const eventBets = {
  tab: { title: 'My Bets' },
  headerRow: {
    activeBets: { title: 'Active Bets' },
    settledBets: { title: 'Settled Bets' },
    savedBets: { title: 'Saved Bets' },
  },
  infoBox: {
    prefix: 'Can’t find a bet? ',
    suffix: 'Only showing bets from your current {districtTerm}. All bets can be found in My Bets.',
  },
};

export const cards = {
  dateLinkFooter: {
    moreBetsLink: 'More wagers',
    moreBetsShortLink: 'More',
    moreBetsLinkAccessibilityHint: 'Navigate to event page, more wagers available for {competitors}',
    statsLink: 'Stats',
    statsLinkAccessibilityHintCollapsed: 'Expand event statistics',
    statsLinkAccessibilityHintExpanded: 'Collapse event statistics',
  },
  oddsBoost: { wasTitle: 'WAS', nowTitle: 'NOW', viewMoreOdds: 'View All Odds Boost' },
  rewardsCard: { useBy: 'USE BY: {expiry}', expiresSoon: 'EXPIRES {expiry}', actionToken: { title: 'Action Token' } },
};

export const markets = {
  marketLayout: {
    showMore: 'Show more',
    showLess: 'Show less',
    showAll: 'Show all',
    home: 'Home',
    tie: 'Tie',
    draw: 'Draw',
    away: 'Away',
    over: 'Over',
    under: 'Under',
    boxing1: '1',
    boxingTie: 'Tie',
    boxing2: '2',
    spread: 'Spread',
    moneyline: 'Moneyline',
    suspended: 'Market Suspended',
  },
  marketTitles: { gamelines: 'Game Lines', playerOverUnder: 'Player {playerPropsMarketType}' },
  marketAccessibility: {
    twoCompetitors: '{teamOrPlayer1} {eventSeperator} {teamOrPlayer2}',
    runnerToWin: '{teamOrPlayer} to win',
    runnersToTie: 'both to tie',
  },
  headToHead: { playerSelectionAccessibilityLabel: '{playerName} to win' },
  oddsBoost: {
    wasTextAccessibilityLabel: { available: 'Odds were {wasValue}', unavailable: 'Previous odds are unavailable' },
    oddsBoostAccessibilityLabel: '{runnerNameLabel} Odds were {wasValue}, Odds now',
  },
  internalTriples: {
    showMoreCorrectScore: 'Show more correct score options',
    showLessCorrectScore: 'Show less correct score options',
    home: 'home team to win {score}',
    draw: 'tie game {score}',
    away: 'away team to win {score}',
    teamName: '{team} {score}',
  },
  horizontalCoupon: { gamesAvailable: '{number} games' },
  rewardAnnotation: { expires: 'Expires: {expiryDate}' },
};

export const marketBlurbs = { readMore: 'Read more', modal: { fullDetails: 'Full details' } };

export const prominentCard = {
  preLive: 'Bet now to watch live at kickoff',
  live: 'Live Now - Bet and watch',
  startsIn: 'Starts in',
};

export const pulse = {
  slogan: "DON'T MISS A BEAT",
  emptyState: { title: 'No bets available', subtitle: 'Please check back later' },
  quickLink: { title: 'Enter The Pulse to view more' },
};
