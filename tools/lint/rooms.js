/**
 * The rooms of `src/`, from the top of the house down: each may import from the rooms below it only. The linter's rules
 * are made from this list, so a new folder in `src/` needs its line here.
 *
 * Not in the order: `model/` folders. What a room knows and the rules that it is made by form one floor with `store/`,
 * open to every room.
 */
export const rooms = [
  ['app', 'assembles: start-up, and the lists of pages, streams, tasks and handlers; the only one to know every room'],
  ['pages', 'home, live, sport and other pages show something of every feature'],
  ['event', 'shows a game with its bets, live scores, bet builder and popular parlays'],
  ['search', 'finds what the features below offer, and shows it with their cards'],
  ['parlays', 'popular parlays and shared bets fill betslip and bet builder'],
  ['bet-builder', 'places its bets beside the betslip, and lists them under My Bets'],
  ['my-bets', 'placed bets go back to the betslip and are followed with live scores'],
  ['betslip', 'asks for account, location and rewards before it places a bet'],
  ['live', 'scores and players of a game, for whoever shows one'],
  ['casino', 'needs the session and the location check'],
  ['inbox', 'messages to the customer, beside the account'],
  ['account', 'lists the rewards that a customer holds'],
  ['rewards', 'promotions and tokens know no other feature'],
  ['markets', 'what every feature draws markets and prices with'],
  ['content-components', 'cards, scoreboards and odds buttons: drawn from what they are given'],
  ['tracker', 'a game drawn as field or court from the data that it is given: it runs alone'],
  ['navigation', 'router, links, dialogs and the frame around each screen, drawn with the design system'],
  ['design-system', 'tokens, kits and plain components'],
  ['analytics', 'events are logged from everywhere above'],
  ['store', 'one floor with the model folders of all rooms'],
  ['services', 'the HTTP client and the services behind it'],
  ['config', 'environment, flags, copy, themes, storage'],
  ['shell', 'the one door to the native shell'],
];
