import type { ValueOf } from '#/config/flags/flagTypes';
import type { Multivariant } from '#/config/flags/multivariant';
import { isNative } from '#/config/platform/platformChecks';

/** Pages that the experiment names are laid out by the gateway. */
export const isCustomCMSPageV2 = (
  customPageId: string | undefined,
  experiment: ValueOf<typeof Multivariant.DELVARIS_CUSTOM_CMS_PAGE_V2>,
): boolean =>
  isNative && Boolean(customPageId) && Boolean(experiment && experiment.supportedCustomPageIds?.[customPageId ?? '']);
