/** A plug-in of the shell's core web view: its id and the fields of its kind. */
export interface CoreWebViewPlugin {
  id: string;
  cookies?: readonly { name: string; value: string }[];
  /** Addresses that no core web view loads: regular expressions, as text. */
  urlBlockList?: readonly string[];
  onUrlBlocked?(view: unknown, url: string): void;
  [field: string]: unknown;
}

const plugins = new Map<string, CoreWebViewPlugin>();

/** The plug-ins that every core web view applies. */
export const CoreWebViewPluginRegistry = {
  /** Takes the place of an earlier plug-in of the same id: the app registers its own anew for each region. */
  add(plugin: CoreWebViewPlugin) {
    plugins.set(plugin.id, plugin);
  },
  getAll: (): readonly CoreWebViewPlugin[] => [...plugins.values()],
};
