export const casino = {
  header: { addFundsTitle: 'ADD FUNDS', title: 'Casino' },
  transferScreen: { transferringYouTo: 'Transferring you to...' },
  geocomplyProgressView: {
    title: 'Just a moment',
    body: 'Before you get back to your game, we need to verify your location. It should only take a minute.',
    dismissAndReturn: 'Dismiss and return to Casino lobby',
  },
  emptyState: {
    title: 'Casino isn’t available in your area.',
    subtitle: 'We’re sorry, but Casino isn’t available where you live.',
    button: 'Back to Sportsbook',
  },
};

export const liveCasino = {
  imageAlt: { alt: '{name} - Live Casino', noNameAlt: 'Casino Game' },
  stakes: { message: 'MIN STAKE {min} - MAX STAKE {max}' },
};

export const casinoGames = {
  favourite: '{game}, favourite',
  badge: { new: 'New', exclusive: 'Exclusive', jackpot: 'Jackpot' },
  jackpot: { start: 'Starts at {time}', hoursLeft: '{hours}h {minutes}m left', minutesLeft: '{minutes}m left' },
  /** On the pictures that the app brings along. */
  names: {
    'american-roulette-ant': 'American Roulette',
    'blackjack-aig': 'Blackjack',
    'blackjack-vantro': 'Vantro Blackjack',
    'pop-a-shot': 'Pop-a-Shot',
  },
  betslip: {
    recentlyPlayed: 'Recently Played',
    betslipGames: 'Betslip Games',
    topGames: 'Top Casino Games',
    loading: 'Loading games...',
    close: 'Hide casino games',
  },
  hub: {
    gameWithoutName: 'Casino Vantro Game',
    button: 'Vantro Hub Widget Button - {action}',
    play: 'Play {game}',
    open: 'Show casino games',
    close: 'Hide casino games',
    noGames: 'Casino games aren’t available right now.',
    newGames: 'Vantro Hub Notification Dot - {name}',
    gameTitle: 'Vantro Hub Game Title - {name}',
  },
};

export const casinoSections = { sectionTitle: { recentlyPlayedModule: 'Recently Played Casino Games' } };

export const xSell = { transferScreen: { transferringYouTo: 'Transferring you to...' } };
