import type { ModuleNames } from '#/analytics';
export function GenerosityList(_props: { moduleName: ModuleNames; isOpen?: boolean }) {
  return null;
}
