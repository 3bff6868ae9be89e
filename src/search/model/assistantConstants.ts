/** The betting assistant's module and page name in analytics. */
export const ZIB_MODULE = 'zib_ai';
export const ZIB_WEB_BASE_PATH = '/zib-web';
export const ZIB_WEB_PATH = '/zib-web/';
export const ZIB_POP_NAV_KEY = 'zib-pop-nav';
