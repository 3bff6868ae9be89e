export const passTheLeg = {
  screen: {
    passTheLeg: {
      title: 'Pass the Leg',
      dynamicTitle: { owner: '{ownerName}’s Group Build #{groupBuildNumber}', visitor: '{ownerName}’s Group Build' },
    },
  },
  landing: {
    title: 'Pass the Leg',
    noGroupBuilds: {
      heading: 'No group builds yet',
      subText: 'Start one, then invite your friends to add their legs.',
      buttonLabel: 'Start a group build',
    },
    notStarted: {
      title: 'Group build not started',
      message: 'Something went wrong. Please try again.',
      button: 'Okay',
    },
  },
  heroCard: {
    buttons: { howItWorks: 'How it works', newGroupBuild: 'New group build', inviteFriends: 'Invite Friends' },
  },
  howItWorks: {
    title: 'How it works',
    steps: 'Start a group build, invite your friends, let everyone add legs, then add the bet to your betslip.',
    termsAndConditions: { title: 'Terms and conditions' },
  },
  groupBuildCard: {
    creator: '{user}’s Group Build #{count}',
    viewButton: 'View group build',
    numberOfLegs: { one: '{count} leg', multiple: '{count} legs' },
    created: {
      now: 'Just now',
      minutesAgo: '{minutes}m ago',
      hoursAgo: '{hours}h ago',
      daysAgo: '{days}d ago',
      date: '{date}',
    },
    deleteConfirmation: {
      title: 'Remove this leg?',
      message: 'It will be removed for everyone in the group build.',
      cancel: 'Cancel',
      remove: 'Remove',
    },
  },
  legSlip: {
    addToBetslipButton: {
      title: 'Add to betslip',
      titleAdded: 'Added to betslip',
      required: {
        legs: 'Legs needed: {legCount}',
        participants: 'People needed: {friendCount}',
        participantsAndLegs: 'Legs needed: {legCount}, people needed: {friendCount}',
      },
    },
    addYourLegListItem: { title: 'Add your leg', subtitle: 'Choose a game and make your pick' },
    legCounter: { countSingle: '{count} leg', countMultiple: '{count} legs', countMax: '{count} legs (max)' },
    noLegs: { title: 'No legs yet', subtitle: 'Be the first to add one, then pass it on to your friends' },
  },
  toasts: {
    success: {
      add: { header: 'Leg added', message: 'Your leg is in the group build', actionButton: 'See legs' },
      remove: { message: 'Leg removed', actionButton: 'Undo' },
    },
    ownership: {
      header: 'This isn’t your leg',
      message: 'You can only remove the legs you added',
      messageWithName: '{name} added this leg, so you can’t remove it',
    },
  },
  tooltip: { legSlip: 'See everyone’s legs here' },
  share: { message: 'Add your leg to our group build on Quorvel Sportsbook!' },
  holdingScreen: {
    header: 'Want to add your leg?',
    linkDescription:
      'You’ll be taken to the Quorvel Sportsbook to view this group build. If you don’t already have the app, you’ll be prompted to download it first.',
    deeplinkButton: {
      label: 'View group build on Quorvel Sportsbook',
      title: 'View group build on Quorvel Sportsbook',
    },
  },
  emptyState: {
    loginTitle: 'Log in to build bets with friends',
    loginSubtitle: 'You must be logged in to see and add legs',
    login: 'Log in or join now',
  },
  featureDisabled: {
    title: 'Pass the Leg isn’t available right now',
    subTitle: 'Check back later',
    buttonText: 'Go to homepage',
  },
  canada: {
    notAvailable: {
      title: 'Pass the Leg isn’t available in Canada',
      subtitle: 'There’s plenty more to bet on in Sportsbook',
    },
  },
  urlNotFound: {
    title: 'We couldn’t find this group build',
    subtitle: 'Check the link, or ask your friend to send it again',
    buttonText: 'Go to homepage',
  },
};
