import type { CopyKey } from '#/config/copy/QVLocalisedString';

interface StateCopy {
  titleCopy: CopyKey;
  subtitleCopy: CopyKey;
  /** For the installed app, where it reads differently. */
  subtitleCopyNative?: CopyKey;
  buttonCopy?: CopyKey;
}

export const errorCopy = {
  pageNotFound: {
    titleCopy: 'errorState.pageNotFound.messageTitle',
    subtitleCopy: 'errorState.pageNotFound.message',
    subtitleCopyNative: 'errorState.pageNotFound.messageNative',
    buttonCopy: 'errorState.pageNotFound.homeButtonText',
  },
  networkError: {
    titleCopy: 'emptyState.networkError.networkErrorTitle',
    subtitleCopy: 'emptyState.networkError.networkErrorSubtitle',
  },
  racingXSellUpdateRequired: {
    titleCopy: 'racing.updateRequired.messageTitle',
    subtitleCopy: 'racing.updateRequired.message',
    buttonCopy: 'racing.updateRequired.buttonText',
  },
} as const satisfies Record<string, StateCopy>;
