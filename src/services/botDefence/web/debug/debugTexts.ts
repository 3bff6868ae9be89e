/**
 * Holds the fixed texts of the debug tools; the messenger carries nothing but such strings, so a
 * step is recognised by its wording alone.
 */
export const DebugErrors = {
  CoreConfigError: '[CorePx Debug]: Unable to resolve CoreConfig from IoC.',
} as const;

export const DebugMessages = {
  Welcome: '🎉🎉 Welcome to CorePx Debug 🎉🎉',
  PXStartSucecss: '✅ PerimeterX successfully started - challenges may now be triggered.',
  PxChallengeLaunch: '🚀 PerimeterX challenge launched...',
  PxChallengeSuccess: '🎉 PerimeterX challenge passed!',
  PxChallengeFail: '👎 PerimeterX challenge failed',
  PxChallengeComplete: 'CorePX challenge flow complete.',
} as const;
