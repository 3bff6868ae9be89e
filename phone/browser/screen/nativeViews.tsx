import type { ComponentType } from 'react';
import { NativeModules } from 'react-native';
import type { Shell } from '../../modules/shell.ts';
import { BetPreviewContainerView } from './BetPreviewContainerView.tsx';
import { casinoViewPages } from '../casino/casinoViewPages.ts';
import { LoadingIndicator } from './LoadingIndicator.tsx';
import { MarketSelectionButton, MarketSelectionGrid, RunnerList } from './marketViews.tsx';
import { BridgePage, CorePage, coreWebViewModule, VizPage } from './WebPage.tsx';
import { XSellPage, xSellWebViewModule } from './XSellPage.tsx';

/** The phone's drawings of the shell's views, by the name under which the app asks for them. */
const nativeViews: Partial<Record<string, ComponentType<never>>> = {
  ...casinoViewPages,
  AWWebViewBridge: BridgePage,
  BetPreviewContainerView,
  CoreWebView: CorePage,
  MarketSelectionButton,
  MarketSelectionGrid,
  QVLoadingIndicator: LoadingIndicator,
  RunnerList,
  VizWebview: VizPage,
  XSellWebView: XSellPage,
};

/** They draw with modules of the app, which ask the phone for its platform as they load. */
export const lendNativeViews = (shell: Shell) =>
  void Object.assign(NativeModules, {
    NativeViews: nativeViews,
    ...shell.declare({ CoreWebView: coreWebViewModule, XSellWebView: xSellWebViewModule }),
  });
