/** A plug-in of the shell's core web view: its id and the fields of its kind. */
export interface CoreWebViewPlugin {
  id: string;
  [field: string]: unknown;
}

const plugins: CoreWebViewPlugin[] = [];

/** The plug-ins that every core web view applies. */
export const CoreWebViewPluginRegistry = {
  add(plugin: CoreWebViewPlugin) {
    plugins.push(plugin);
  },
  getAll: (): readonly CoreWebViewPlugin[] => plugins,
};
