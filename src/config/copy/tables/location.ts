import { requiredSetting } from '#/config/settings/settings';

export const geoComply = {
  download: {
    buttons: {
      download: 'Get the plugin',
      downloadLabel: 'Download the location plugin',
      retry: 'Try again',
      retryLabel: 'Look for the location plugin again',
    },
  },
  errorModal: {
    contactSupport: {
      buttons: { contactSupport: 'Contact support', label: 'Contact support about your location' },
      casino: {
        subHeading: 'Fix the issues below to play.',
        title: 'We can’t verify your location for Casino',
      },
      racing: {
        subHeading: 'Fix the issues below to bet on races.',
        title: 'We can’t verify your location for Racing',
      },
      sportsbook: {
        subHeading: 'Fix the issues below to place bets.',
        title: 'We can’t verify your location for Sportsbook',
      },
    },
    errorCount: '{errorNumber} issues found',
    errorCountOne: '{errorNumber} issue found',
    notVerified: {
      buttons: {
        dismiss: 'Dismiss',
        dismissLabel: 'Dismiss location message',
        goToSettings: 'Go to settings',
        goToSettingsLabel: 'Go to your device’s location settings',
        tryAgain: 'Try again',
        tryAgainLabel: 'Check your location again',
        turnOnInSettings: 'Turn on in settings',
        turnOnInSettingsLabel: 'Turn on precise location in settings',
      },
      productNotVerified: { casino: 'Verify your location to play casino games.' },
      subHeading: 'Try this first',
      title: 'We couldn’t verify your location',
      tipSection: {
        native: {
          p1: 'Turn on location services for this device.',
          p2: 'Turn on Wi-Fi, even if you use mobile data.',
          p3: 'Turn off any VPN, proxy, or screen-sharing app.',
        },
      },
    },
    unsupportedOS: {
      subTitle: 'This device’s operating system isn’t supported',
      tips: {
        update: 'Update your device to the latest version of its operating system',
        otherDevice: 'If there is no update, use another device',
      },
      buttons: {
        contactSupport: {
          href: `https://${requiredSetting('SUPPORT_HOST')}`,
          label: 'Contact support about your device',
          title: 'Contact support',
        },
        dismiss: 'Dismiss',
        dismissLabel: 'Dismiss device message',
      },
    },
  },
  pluginNotDetected: {
    body: 'Install the plugin so we can verify your location. Then you can place bets.',
    buttonLabel: 'Get the location plugin',
    title: 'Location plugin not found',
  },
  popup: { checking: 'Verifying location…', passed: 'Location verified' },
};

/** How to let the app locate the phone; the steps differ between the versions of Android. */
export const androidLocation = {
  locationServices: {
    subTitle: 'Turn on location services',
    tipSection: {
      '1': 'Open your phone’s settings.',
      '2': 'Tap Location.',
      '3': 'Turn on location, then come back to the app.',
    },
  },
  locationPermissions: {
    subTitle: { standard: 'Let the app use your location', precise: 'Let the app use your precise location' },
    tipSection: {
      above12: {
        '1': 'Open the app’s settings.',
        '2': 'Tap Permissions.',
        '3': 'Tap Location.',
        '4': 'Choose “Allow only while using the app”.',
        '5': 'Turn on “Use precise location”, then come back to the app.',
      },
      above10: {
        '1': 'Open the app’s settings.',
        '2': 'Tap Permissions.',
        '3': 'Tap Location.',
        '4': 'Choose “Allow only while using the app”, then come back to the app.',
      },
      other: {
        '1': 'Open your phone’s settings.',
        '2': 'Tap Apps and choose this app.',
        '3': 'Tap Permissions.',
        '4': 'Turn on Location.',
        '5': 'Come back to the app.',
      },
    },
  },
};

export const devicePermission = {
  denied: 'Location permission denied',
  turnOn: 'Turn on Location Services to allow "QVGeoFencing" to determine your location.',
  goToSettings: 'Go to Settings',
  withoutLocation: "Don't Use Location",
  settingsFailed: 'Unable to open settings',
};

/** The list of states, before the sportsbook opens. */
export const chooseRegion = {
  heading: 'Sports betting is available in the states below',
  headingInCanada: 'Sports betting is available\nin the provinces below',
  racingHeading: 'Racing is available in the states below',
  racingHeadingInCanada: 'Racing is available\nin the provinces below',
  line1: 'Sports betting is available',
  racingLine1: 'Racing is available',
  line2: 'in the states below',
  line2InCanada: 'in the provinces below',
  liveSoon: 'Register for a Quorvel account today to stay in the know when we go live in Missouri',
  join: 'Join Quorvel',
  noState: "I don't see my state",
};

export const appUpdate = {
  title: 'New Version Available',
  message: 'There is a new version available. Please update to continue.',
  button: 'Update now',
};

/** On a page that is open only where bets are allowed. */
export const locationNeeded = {
  title: 'We couldn’t verify your location',
  subtitle: 'This page is open to customers where bets are allowed',
  button: 'Verify location',
  onWeb: {
    title: 'This page is in the app',
    subtitle: 'It’s open to customers where bets are allowed, and only the app can verify your location',
    button: 'Get the app',
  },
};
