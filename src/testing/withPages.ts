/** For tests that go from page to page, or open dialogs: import it first. It brings the whole app along. */
import { dialogBodies } from '#/app/dialogBodies';
import { pages } from '#/app/pages';
import { handInParts } from '#/config/dependencies/appPart';

handInParts({ pages, dialogBodies });
