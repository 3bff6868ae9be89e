import type { NativeModuleTable } from './shellContext.ts';

interface Parameter {
  name: string;
  /** Kotlin's, as React Native's modules take them. */
  type: string;
  isNullable: boolean;
}

export type Declarations = ReadonlyMap<string, ReadonlyMap<string, readonly Parameter[]>>;

/** "check: ReadableMap, product: String?" */
function readParameters(list: string): Parameter[] {
  const parameters = [...list.matchAll(/(\w+): (\w+)(\??)/g)];
  return parameters.map(([, name = '', type = '', mark]) => ({ name, type, isNullable: mark === '?' }));
}

/** The methods of each module, as `docs/SHELL.md` declares them. A row in bold names the modules of the rows below it. */
export function readDeclarations(page: string): Declarations {
  const declarations = new Map<string, Map<string, readonly Parameter[]>>();
  let methods = new Map<string, readonly Parameter[]>();
  for (const row of page.split('\n')) {
    const modules = [...row.matchAll(/\*\*`(\w+)`\*\*/g)];
    if (modules.length > 0) methods = new Map();
    for (const [, module = ''] of modules) declarations.set(module, methods);
    const [, method, list = ''] = /^\| `(\w+)\((.*?)\)/.exec(row) ?? [];
    if (method) methods.set(method, readParameters(list));
  }
  return declarations;
}

const isOfType: Partial<Record<string, (value: unknown) => boolean>> = {
  String: (value) => typeof value === 'string',
  Double: (value) => typeof value === 'number',
  Boolean: (value) => typeof value === 'boolean',
  ReadableArray: Array.isArray,
  ReadableMap: (value) => typeof value === 'object' && !Array.isArray(value),
};

function fits({ type, isNullable }: Parameter, value: unknown) {
  return value === undefined || value === null ? isNullable : isOfType[type]?.(value) === true;
}

type Method = (...given: unknown[]) => unknown;

function declare(name: string, method: Method, parameters: readonly Parameter[]): Method {
  return function call(this: unknown, ...given) {
    if (given.length === parameters.length && parameters.every((parameter, index) => fits(parameter, given[index])))
      return method.apply(this, given);
    const kinds = given.map((value) => (Array.isArray(value) ? 'array' : value === null ? 'null' : typeof value));
    // Whoever guards the app against a failing module keeps quiet about what it was given.
    console.error(`The shell has no ${name}(${kinds.join(', ')})`);
    throw new TypeError(`${name} was called with something else than declared`);
  };
}

/** As on a phone: a method takes the number and the types of arguments that it was declared with, or none at all. */
export function declareMethods(modules: NativeModuleTable, declarations: Declarations): NativeModuleTable {
  const declared = Object.entries(modules).map(([name, module]) => {
    const methods = [...(declarations.get(name) ?? [])].flatMap(([method, parameters]) => {
      const own = Reflect.get(module, method) as Method | undefined;
      return own ? [[method, declare(`${name}.${method}`, own, parameters)]] : [];
    });
    return [name, methods.length > 0 ? { ...module, ...Object.fromEntries(methods) } : module];
  });
  return Object.fromEntries(declared);
}
