import type { ComponentType } from 'react';
import { nativeModule } from './nativeModule';

const NoView = () => null;

/** A view that the shell draws. In a browser only a shell that is drawn there itself has any. */
export function nativeView<Props extends object>(name: string): ComponentType<Props> {
  return nativeModule<Partial<Record<string, ComponentType<Props>>>>('NativeViews')?.[name] ?? NoView;
}
