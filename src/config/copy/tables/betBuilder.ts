export const obp = {
  selectAPlayer: 'Select a player',
  accessibility: {
    oddsNotAvailable: 'odds not available',
    pill: '{title}, {index} of {total}',
    period: { hint: 'Opens the list of periods' },
    teams: { hint: 'Opens the list of teams', label: '{description}, {period}, {odds}' },
    teamOptions: { hint: 'Opens the list of teams' },
    players: {
      label: '{template}, {player} against {otherPlayers}, {period}, {odds}',
      hint: 'select to add to betslip',
    },
    playerProps: { label: 'Swap {description} for another player', hint: 'press to swap player' },
    playerCarouselItem: {
      label: '{playerDescription}, line {lineValue}, player {currentPlayerPosition} of {totalPlayers}',
    },
    playerSubCard: { description: '{player} to score {goal} in {period}' },
    playerPropSubCard: {
      description: { label: '{player}, {line} or more, {period}', noLineLabel: '{player}, {period}' },
    },
    overUnder: { label: '{team}, {line}, {period}, {odds}' },
    leg: { touchdowns: '{player}, {label}, {period}' },
    rewards: {
      singleLabel: 'Straight bet: {description}, odds {oddsDisplay}, {eventName} {eventTime}',
      parlayLabel: 'Parlay: {description}, odds {oddsDisplay}',
      sgpLabel: 'Same Game Parlay: {description}, odds {oddsDisplay}, {eventName} {eventTime}',
    },
  },
  betslip: {
    removeAll: 'Remove all selections',
    suspended: 'Suspended',
    selectionCount: { one: '{count} SELECTION', other: '{count} SELECTIONS' },
    unavailableSelections: 'These selections aren’t available right now',
    header: {
      title: '{obpExperienceName} betslip',
      balance: 'Balance: {balance}',
      close: 'Close',
      accessibilityLabel: {
        close: 'Close betslip',
        closeHint: 'Takes you back to the previous screen',
        openHint: 'Your selections are listed below',
      },
      selectionsAccessibilityLabel: {
        one: '{count} selection on your {betslipName} betslip',
        other: '{count} selections on your {betslipName} betslip',
      },
    },
    accessibility: {
      summary: {
        leg: { label: 'Selection {positionInList} of {listLength}: {description}', delete: 'Remove {description}' },
      },
      collapsibles: { sgp: { expand: 'Show Same Game Parlays', close: 'Hide Same Game Parlays' } },
    },
  },
  bottomSheet: {
    closeAction: 'Close',
    heading: { periodPicker: 'Choose a period', playerPicker: 'Choose a player', teamPicker: 'Choose a team' },
  },
  cardError: {
    generic: 'These bets aren’t available right now',
    headToHead: 'This player matchup isn’t available right now',
    overUnder: 'This over/under isn’t available right now',
    playerProps: 'Props for this player aren’t available right now',
    staticLine: 'Bets on this line aren’t available right now',
    dynamicLine: 'Bets on this line aren’t available right now',
    teamChoice: 'Bets on these teams aren’t available right now',
    touchdowns: 'Touchdown bets aren’t available right now',
    fullError: { title: 'Something went wrong', subtitle: 'These bets aren’t available right now. Try again later.' },
    v2: { generic: 'These bets aren’t available right now' },
  },
  cards: {
    showMore: 'Show more',
    overUnder: {
      choices: {
        over: 'Over',
        under: 'Under',
        overLine: 'Over {line}',
        underLine: 'Under {line}',
        overOrEqual: '{line} or more',
        underOrEqual: '{line} or less',
      },
    },
    playerProps: { choices: { yes: 'Yes', no: 'No' }, swap: 'Swap' },
    playerSubCard: { orMore: 'or more' },
    playerCombos: {
      and: 'and',
      line: { label: 'Line {lineValue}' },
      hint: {
        choose_two_or_more_players: { prefix: 'Choose', highlight: '2 or more players', suffix: 'to see the odds' },
        choose_at_least_one_more_player: {
          prefix: 'Choose',
          highlight: 'at least 1 more player',
          suffix: 'to see the odds',
        },
      },
      playerCombosHelp: {
        header: 'Player combos',
        intro: 'Bet on what 2 or more players do together.',
        row1: 'Choose the players you want to combine.',
        row2: 'Pick a line, and we’ll show the odds for your combo.',
      },
    },
  },
  choiceLabel: { labelWithTie: '{label} or tie' },
  emptyState: {
    title: 'Nothing to build right now',
    subtitle: 'Check back closer to the start of the game',
    unavailableTitle: 'Kelvora isn’t available',
    unavailableSubtitle: 'Check back later, or find your bet in Sportsbook',
    backButton: 'Go back',
  },
  emptyLiveState: { subtitle: 'This game has started, so try one that hasn’t' },
  eventSwitcher: {
    title: 'Choose a league',
    accessibility: {
      competitionButton: '{competition}, choose another league',
      competitionSelector: '{competition}, {index} of {total} {selectedLabel}',
      eventTabDetails:
        '{eventNameAbbreviation}, {eventStartTime}, game {tabNumber} of {eventsLength}, {selectedStateCopy}',
      selected: 'selected',
      unSelected: 'not selected',
    },
  },
  lineOption: {
    sliderInputAccessibilityLabel: '{templateName}, {period}, line {selectedValue}',
    invalid: 'Choose a line between {min} and {max}',
  },
  maxSelectionsModal: {
    header: 'That’s too many',
    body: 'You can make up to {maxSelectionsLimit} selections at a time.',
    buttonText: 'Got it',
  },
  teamSwitcher: { byTeam: 'By {team}' },
  kelvora: {
    closeModal: {
      header: 'Leave Kelvora?',
      body: 'You have selections that you haven’t bet on yet.',
      primaryButtonText: 'Leave Kelvora',
      secondaryButtonText: 'Never mind, I’ll stay',
      dismissLabel: 'Don’t ask me again',
    },
  },
  kelvoraLauncher: {
    header: 'Build your bet with Kelvora',
    row1: 'Choose players, teams, and lines for this game',
    row2: 'See your odds as you build',
    buttonText: 'Start building',
  },
};
