import type { Plugin, Rolldown } from 'vite';

/** The modules that each step of the start runs, in their order. */
type StartSteps = Readonly<Record<string, readonly string[]>>;

/** Each step's own code, and the libraries that come with it: a browser compiles several files at a time. */
const libraryFile = (step: string) => `${step}-libraries`;
const filesOf = (steps: StartSteps) => Object.keys(steps).flatMap((step) => [libraryFile(step), step]);

interface ModuleGraph {
  getModuleInfo(id: string): { importedIds: readonly string[] } | null;
}

/**
 * What the app starts with, in two files for each step of its start. Left to itself, the bundler writes a file for every
 * few modules that screens share, and a browser asks for hundreds of them before it can draw anything.
 *
 * A module belongs to the first step that needs it, as none may run any earlier.
 */
export function startFiles(steps: StartSteps) {
  const entries = Object.values(steps).flat();
  let fileOfModule: Map<string, string> | undefined;

  function sortModules(graph: ModuleGraph) {
    const files = new Map<string, string>();
    for (const [step, modules] of Object.entries(steps)) {
      const found = [...modules];
      for (const id of found) {
        if (files.has(id)) continue;
        // The libraries' file runs first, so it begins with what completes the engine for them.
        files.set(id, /\/node_modules\/|\/completeEngine\.ts$/.test(id) ? libraryFile(step) : step);
        found.push(...(graph.getModuleInfo(id)?.importedIds ?? []));
      }
    }
    // A step's own modules act as they load: they stay out of the files, which other pages load, too.
    for (const entry of entries) files.delete(entry);
    return files;
  }

  const names = filesOf(steps);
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

/**
 * Has the browser compile the start's files as they arrive, beside the script that runs. Left to itself, it does so on the
 * first call of each function, of which the start makes half: that takes it a quarter of its time.
 */
export function compileAhead(steps: StartSteps): Plugin {
  const names = new Set(filesOf(steps));
  return {
    name: 'compile-ahead',
    generateBundle: {
      // The hint counts only before all code, also that of other plugins.
      order: 'post',
      handler(_options, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type === 'chunk' && names.has(file.name)) file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
        }
      },
    },
  };
}

/**
 * Has the browser load the files of all steps at once, as a phone has them at hand. Left to itself, it asks for those of
 * a step when the one before has run, and does nothing while it reads them.
 */
export function preloadStart(steps: StartSteps): Plugin {
  const entries = new Set(Object.values(steps).flat());
  return {
    name: 'preload-start',
    transformIndexHtml: {
      order: 'post',
      handler(html, { bundle = {}, chunk: page }) {
        const chunkAt = (file: string) => {
          const chunk = bundle[file];
          return chunk?.type === 'chunk' ? chunk : undefined;
        };
        const isStep = (file: string) => entries.has(chunkAt(file)?.facadeModuleId ?? '');
        const next = (chunk?: Rolldown.OutputChunk) =>
          chunk ? [...chunk.imports, ...chunk.dynamicImports.filter(isStep)] : [];
        const files = new Set(next(page));
        for (const file of files) for (const found of next(chunkAt(file))) files.add(found);
        // Those of the page's own first step stand there already.
        const missing = [...files].filter((file) => !html.includes(file));
        return missing.map((file) => ({
          tag: 'link',
          attrs: { rel: 'modulepreload', crossorigin: true, href: `/${file}` },
          injectTo: 'head',
        }));
      },
    },
  };
}
