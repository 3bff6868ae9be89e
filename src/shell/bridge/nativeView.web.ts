import { type ComponentType, createElement } from 'react';
import { BridgePage } from '../webPages/BridgePage';
import { CorePage } from '../webPages/CorePage';
import { VizPage } from '../webPages/VizPage';
import { nativeModule } from './nativeModule';

type Views = Partial<Record<string, ComponentType<never>>>;

/** Without a shell that is drawn in the browser: what the browser can draw by itself. */
const browserViews: Views = { AWWebViewBridge: BridgePage, CoreWebView: CorePage, VizWebview: VizPage };
const NoView = () => null;

/** A view that the shell draws. Modules that ask for one may load before a phone in the browser has lent its drawings. */
export function nativeView<Props extends object>(name: string): ComponentType<Props> {
  return function NativeView(props: Props) {
    const views = nativeModule<Views>('NativeViews') ?? browserViews;
    return createElement((views[name] ?? NoView) as ComponentType<Props>, props);
  };
}
