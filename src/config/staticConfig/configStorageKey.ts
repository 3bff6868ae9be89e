/** Holds the name of the configuration branch to read from; empty for the main configuration. */
export const CONFIG_STORAGE_KEY = 'CONFIG_BRANCH_NAME';
