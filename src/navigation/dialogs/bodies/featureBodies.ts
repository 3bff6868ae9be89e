import type { ComponentType } from 'react';
import type { CrossSellSettings } from '#/config/staticConfig/siteDataTypes';
import type { DialogConfig } from '../alertSlice';

/** What a modal dialog shows: it gets the whole record. */
export type DialogBody = ComponentType<DialogConfig>;

interface FeatureBodies {
  GeoComplyUnsupportedOSModal: DialogBody;
  QVProInterstitial: DialogBody;
  QVProSuccess: DialogBody;
  CasinoTransferBody: ComponentType<{ toCasino: boolean; casinoCrossSell: CrossSellSettings }>;
}

export const featureBodies: Partial<FeatureBodies> = {};

/** The features hand in what their dialogs show: they lie above the queue. */
export const provideDialogBodies = (bodies: Partial<FeatureBodies>) => void Object.assign(featureBodies, bodies);
