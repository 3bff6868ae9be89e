import type { ComponentType } from 'react';
import { lazyPart } from './lazyPart';
import { ScreenLoading } from './ScreenLoading';

/** A feature's screen, the default export of its module. Its code loads when it first opens, if not before. */
export function lazyScreen<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  return lazyPart(async () => (await load()).default, { Loading: ScreenLoading, isIndispensable: true });
}
