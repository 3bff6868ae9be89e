export const statsAndInsights = {
  lastFiveGamesTitle: 'LAST 5 GAMES',
  recordAgainstTitle: 'RECORD AGAINST',
  spread: { full: 'SPREAD', abbr: 'SPREAD' },
  moneyline: { full: 'MONEYLINE', abbr: 'ML' },
  total: { full: 'OVER-UNDER', abbr: 'O/U' },
  spreadWidget: { groups: { title: { money: '% OF MONEY', bets: '% OF BETS', spread: '-SPREAD' } } },
};

export const featuredPlayers = { sectionTitle: 'Featured Players' };

export const playerCard = {
  stats: {
    unavailable: 'No stats available',
    recentPerformance: 'Recent Performance',
    overUnderLine: 'Over / Under Line',
    alt: 'Alt',
  },
  playerSwapper: {
    switchPlayers: 'Switch players',
    hidePlayers: 'Hide players',
    placeholder: 'Other players in event',
  },
  lastFiveStatCard: {
    default: { title: 'Last 5 games', desc: 'Performance for 5 most recent games' },
    pff_defense: {
      title: 'Vs. similar defense',
      desc: 'Last 5 games vs. teams with defensive tactics similar to {TEAM}',
    },
    pff_coverage: {
      title: 'Vs. similar coverage',
      desc: 'Last 5 games vs. teams with pass coverage similar to {TEAM}',
    },
    pff_splits_dropdown: { title: 'Performance view', cta: 'Close' },
  },
  pff: {
    desc: 'Quorvel’s NFL stats and insights are powered by Pro Football Focus (PFF), the leading football data analytics, trusted by all 32 NFL teams.',
    dropdown_options: {
      l5_stat_card_display_type_default: 'Last 5',
      l5_stat_card_display_type_pff_coverage: 'Similar Coverage',
      l5_stat_card_display_type_pff_defense: 'Similar Defense',
    },
  },
};

export const playerProps = {
  modal: { title: 'Player Props' },
  tabs: { performance: 'Performance', all_bets: 'All bets' },
  selections: {
    empty: {
      title: 'No bets to show — yet!',
      description: "We're getting the odds ready. Please check back in a bit.",
    },
  },
};
