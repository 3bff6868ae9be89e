import type { ComponentType } from 'react';
import type { CrossSellSettings } from '#/config/staticConfig/siteDataTypes';
import { createFeatureSlot } from '../../frame/createFeatureSlot';
import type { DialogConfig } from '../alertSlice';

/** What a modal dialog shows: it gets the whole record. */
export type DialogBody = ComponentType<DialogConfig>;

export const [GeoComplyUnsupportedOSModal, provideGeoComplyUnsupportedOSModal] = createFeatureSlot<DialogConfig>();
export const [QVProInterstitial, provideQVProInterstitial] = createFeatureSlot<DialogConfig>();
export const [QVProSuccess, provideQVProSuccess] = createFeatureSlot<DialogConfig>();
export const [CasinoTransferBody, provideCasinoTransferBody] = createFeatureSlot<{
  toCasino: boolean;
  casinoCrossSell: CrossSellSettings;
}>();
