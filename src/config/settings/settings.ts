import buildSettings from '#/config/settings/buildSettings.json';

export type SettingName = keyof typeof buildSettings;

/** A real build brings its own file (`SETTINGS_FILE`), which may lack settings that it has no use for. */
const settings: Partial<Record<SettingName, string>> = buildSettings;

/** The setting, or the empty text when this build has none. */
export function optionalSetting(name: SettingName): string {
  return settings[name] ?? '';
}

export function requiredSetting(name: SettingName): string {
  const value = optionalSetting(name);
  if (!value) throw new Error(`The build setting ${name} is needed but not set: add it to the build's settings file.`);
  return value;
}
