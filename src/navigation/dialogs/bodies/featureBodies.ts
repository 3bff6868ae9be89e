import type { ComponentType } from 'react';
import type { CrossSellSettings } from '#/config/staticConfig/siteDataTypes';
import { createFeatureSlot } from '../../frame/createFeatureSlot';
import type { DialogConfig } from '../../model/alertSlice';
import { EndedDialog } from './EndedDialog';

/** What a modal dialog shows: it gets the whole record. */
export type DialogBody = ComponentType<DialogConfig>;

export const [GeoComplyUnsupportedOSModal, provideGeoComplyUnsupportedOSModal] = createFeatureSlot<DialogConfig>();
export const [QVProInterstitial, provideQVProInterstitial] = createFeatureSlot<DialogConfig>();
export const [QVProSuccess, provideQVProSuccess] = createFeatureSlot<DialogConfig>();
export const [CasinoTransferBody, provideCasinoTransferBody] = createFeatureSlot<{
  toCasino: boolean;
  casinoCrossSell: CrossSellSettings;
}>();

// Until the feature hands in its own.
for (const provide of [provideGeoComplyUnsupportedOSModal, provideQVProInterstitial, provideQVProSuccess]) {
  provide(EndedDialog);
}
