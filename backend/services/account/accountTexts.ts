interface PageTexts {
  title: string;
  paragraphs: readonly string[];
}

const limits = 'You can set a limit to what you bet. It holds at once, on this phone and anywhere else.';
const support = 'Write to help@quorvel.example or call 1-888-555-0142. Somebody is there from 8 AM to midnight.';
const bonusBet =
  'A bonus bet stakes our money in place of yours. Choose it on your betslip: if the bet wins, you get what it has won, but not the bonus bet itself.';

/** What the pages of the account web site tell the customer, by their path. */
export const createAccountTexts = (helpline: string): Readonly<Partial<Record<string, PageTexts>>> => ({
  about: {
    title: 'About us',
    paragraphs: [
      'Quorvel takes bets on football, basketball, baseball, hockey, soccer and tennis, before a game and while it is on.',
    ],
  },
  'accept-terms': { title: 'Terms of use', paragraphs: ['You have accepted our terms. There is nothing left to do.'] },
  'account/bet-back-tokens': {
    title: 'Bet back tokens',
    paragraphs: [
      'Has a game begun badly for you? A bet back token ends your bet before the game does, and you get your stake back as a bonus bet, up to the token’s value.',
      'You find your tokens at your open bets, under My Bets.',
    ],
  },
  'account/bonusbets': { title: 'Bonus bets', paragraphs: [bonusBet] },
  'account/token-rewards/no-sweat': {
    title: 'No sweat',
    paragraphs: [
      'If a bet with a no sweat token loses, you get your stake back as a bonus bet, up to the token’s value.',
      bonusBet,
    ],
  },
  'account/token-rewards/profit-boost': {
    title: 'Profit boosts',
    paragraphs: [
      'A profit boost adds to what your bet wins. Choose it on your betslip: the price with the boost stands beside the usual one.',
    ],
  },
  'account/user-limits': { title: 'Your limits', paragraphs: [limits] },
  'add-loyalty-card': {
    title: 'Your loyalty card',
    paragraphs: ['Show your Dravik card at the counter of one of our sportsbooks, and we link it to your account.'],
  },
  'bet-history-page': {
    title: 'Your bets',
    paragraphs: ['Open and settled bets stand under My Bets, for each state where you have placed any.'],
  },
  'casino/help': { title: 'Help', paragraphs: [support] },
  'casino/rules': {
    title: 'Rules of the casino',
    paragraphs: [
      'Each round costs a dollar, and what you win goes to your balance at once.',
      'You must be 21 or over, and we must know that you are where the casino is open.',
    ],
  },
  faq: {
    title: 'Questions and answers',
    paragraphs: [
      'When is a bet paid? As soon as the result is official, mostly within minutes.',
      'Can I take a bet back? Many bets can be cashed out before they end: look for the button at your open bets.',
      'Why must you know where I am? The law lets us take bets only from within your state.',
    ],
  },
  'forgot-password': { title: 'Forgotten password', paragraphs: ['We can send you a new one.', support] },
  privacy: {
    title: 'Privacy',
    paragraphs: [
      'We keep what we need to run your account and your bets, and what the law asks of us. We sell none of it.',
    ],
  },
  'reality-check': {
    title: 'Reality check',
    paragraphs: [
      'Time flies during a game. While you are logged in we tell you now and then how long you have been here.',
      limits,
    ],
  },
  'responsible-play': {
    title: 'Responsible gaming',
    paragraphs: [
      'Betting should be fun. Bet only what you can do without, and never to win back what you have lost.',
      limits,
      `Is it more than a game to you, or to somebody close to you? Call ${helpline}, day and night. It is free, and nobody asks for your name.`,
    ],
  },
  support: { title: 'Help and support', paragraphs: [support, `Gambling problem? Call ${helpline}, day and night.`] },
  'tax-information': { title: 'Tax center', paragraphs: ['There is nothing to declare for play money.'] },
  terms: {
    title: 'Terms of use',
    paragraphs: [
      'You must be old enough to bet where you are, and in a state where we may take bets. The price on your receipt is the one that counts.',
      'A bet on a game that doesn’t take place is void: you get your stake back.',
    ],
  },
  'transaction-history': {
    title: 'Transaction history',
    paragraphs: ['Each of your bets stands under My Bets, with what it has paid.'],
  },
  verification: { title: 'Verification', paragraphs: ['We know who you are. There is nothing left to do.'] },
  'vip/account-manager': {
    title: 'Your account manager',
    paragraphs: ['As a VIP you have somebody of your own to turn to.', support],
  },
  'vip/exclusive-benefits': {
    title: 'Exclusive benefits',
    paragraphs: ['More rewards, seats at games, and somebody who looks after your account.'],
  },
  'vip/faq': {
    title: 'Questions and answers',
    paragraphs: [
      'How does one become a VIP? We invite those who have been with us for a while.',
      'Does it cost anything? No.',
    ],
  },
});
