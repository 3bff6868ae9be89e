import { requiredSetting } from '../settings/settings';

/** Of the sportsbook's web site. */
export const PRIMARY_WEB_HOST = `sportsbook.${requiredSetting('USA_DOMAIN')}`;
