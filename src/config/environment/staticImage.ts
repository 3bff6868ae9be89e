import { optionalSetting } from '#/config/settings/settings';

/** A picture that comes with no service answer. Without the setting it lies where the page does. */
export const staticImage = (path: `/images/${string}`) => optionalSetting('STATIC_IMAGE_HOST') + path;
