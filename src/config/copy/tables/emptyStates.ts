export const emptyState = {
  emptyState: { title: 'No open events', subtitle: 'Why not bet on our other sports' },
  eventFinishedState: {
    eventFinishedTitle: 'This matchup has ended',
    eventFinishedSubTitle: 'But there are plenty more you can bet on!',
    eventFinishedBackButton: 'Back',
    eventFinishedEndedTitle: "This game's over",
    eventFinishedMoreBetsOfSameSport: 'Check out {sport} odds',
    eventFinishedCheckoutMoreBets: 'But there are other {sport} events to bet on',
  },
  networkError: {
    networkErrorTitle: 'Something went wrong',
    networkErrorSubtitle: 'Weʼre looking into it. Try again later.',
    tryAgain: 'Try again',
  },
  tooManyRequests: {
    networkErrorTitle: "We're experiencing more traffic than usual",
    networkErrorSubtitle:
      'Don’t worry, your bets are still live and our team is on it. Please check back in a few minutes.',
  },
  myBets: {
    savedTitle: 'No saved bets',
    activeTitle: 'No active bets',
    activeLoggedOutSubtitle: 'You must be logged in to see bets',
    savedLoggedOutSubtitle: 'You must be logged in to see saved bets',
    activeLoggedInSubtitle: 'Place a bet and it will show here',
    savedLoggedInSubtitle: 'Save a bet and it will show here',
    settledTitle: 'No settled bets',
    settledLoggedOutSubtitle: 'You must be logged in to see bets',
    settledLoggedInSubtitle: 'Place a bet and it will show here once it’s settled',
    login: 'Log in or join now',
    browse: 'Find a bet',
  },
  emptyTabState: {
    title: 'Nothing here now',
    subtitle: 'Check back later so you don’t miss out',
    backButton: 'Go back',
  },
  emptyBiaState: {
    title: 'Your past picks ready to bet again.',
    subtitle: 'The legs you have bet the most for these\nteams and players will show here.',
  },
};

export const errorState = {
  pageNotFound: {
    messageTitle: 'Page not found',
    message: 'Try looking for what you need on the homepage',
    messageNative: "We couldn't find the page you were looking for",
    homeButtonText: 'Go to homepage',
  },
};

export const maintenance = {
  defaultTitle: "Sorry, we're down for maintenance",
  defaultDescription: "Your account is unavailable right now. Any active bets will be settled when we're back up.",
  signOff: 'Thanks for your patience!',
  navigateCasinoPrompt: 'In the meantime, keep the fun going on Quorvel Casino.',
  followUs: 'Follow our support channels for more details',
  casinoButton: 'Play Casino',
  X: 'X',
};

export const localStorage = {
  alertBanner: { message: 'Cookies disabled — some features limited' },
  modal: {
    header: 'Local storage & cookies are unavailable',
    body: 'Quorvel Sportsbook uses cookies for key features such as placing bets. You will need to enable cookies through your browser’s settings in order to get the full experience.',
  },
};
