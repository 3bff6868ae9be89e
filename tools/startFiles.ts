interface ModuleGraph {
  getModuleInfo(id: string): { importedIds: readonly string[] } | null;
}

/**
 * What the app starts with, in one file for each step of its start. Left to itself, the bundler writes a file for every
 * few modules that screens share, and a browser asks for hundreds of them before it can draw anything.
 *
 * A module belongs to the first step that needs it, as none may run any earlier.
 */
export function startFiles(steps: Readonly<Record<string, readonly string[]>>) {
  const entries = Object.values(steps).flat();
  let fileOfModule: Map<string, string> | undefined;

  function sortModules(graph: ModuleGraph) {
    const files = new Map<string, string>();
    for (const [file, modules] of Object.entries(steps)) {
      const found = [...modules];
      for (const id of found) {
        if (files.has(id)) continue;
        files.set(id, file);
        found.push(...(graph.getModuleInfo(id)?.importedIds ?? []));
      }
    }
    // A step's own modules act as they load: they stay out of the files, which other pages load, too.
    for (const entry of entries) files.delete(entry);
    return files;
  }

  const names = Object.keys(steps);
  return {
    groups: names.map((file, index) => ({
      debugName: file,
      priority: names.length - index,
      name(id: string, graph: ModuleGraph) {
        fileOfModule ??= sortModules(graph);
        return fileOfModule.get(id) === file ? file : null;
      },
    })),
  };
}
