export const racing = {
  header: { title: 'Horse Racing', backButtonText: 'Back to Sportsbook' },
  updateRequired: {
    messageTitle: 'Update required',
    message: 'Update your Sportsbook app to access horse racing.',
    buttonText: 'Update',
  },
  emptyState: {
    title: 'Unable to access Horse Racing',
    subtitle: 'Sorry, it looks like Horse Racing is currently unavailable in your area.',
    button: 'Go back',
  },
};

export const upcomingRaces = {
  marketBlurb: 'Racing odds can change before the race starts.',
  details: { raceNum: 'Race {raceNumber}', jockey: 'J: {jockey}', favorite: 'FAV', odds: '{numerator}/{denominator}' },
  accessibility: { odds: '{numerator} to {denominator}' },
  screen: { title: 'Upcoming Races', openButton: 'View more upcoming races' },
};

export const liveRacing = {
  raceTime: { time: 'post time', minutes: '{mins} min', minutesLeft: 'to post' },
  accessibility: {
    raceTime: { time: ', starts at {mins}', minutesLeft: ', starts in {minutesLeft}' },
    stream: { available: ', live stream available', unavailable: ', no live stream' },
  },
};

export const racingPopover = {
  popover: {
    greeting: 'Bet on horse racing now!',
    message: 'Quorvel Sportsbook isn’t available in your state, but you can still play on Quorvel Racing right now.',
    callToAction: 'Watch live races, get expert picks, and place bets — all in this app.',
    buttonText: 'Explore Quorvel Racing',
    enter: 'No Thanks',
  },
};
