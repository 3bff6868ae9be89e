import type { ComponentType } from 'react';
import { getAppPart } from '#/config/dependencies/appPart';
import type { DialogConfig } from '../model/alertSlice';
import { EndedDialog } from './EndedDialog';

/** What a modal dialog shows: it gets the whole record. */
export type DialogBody = ComponentType<DialogConfig>;

export const mapDialogIdToModalComponent = (id: string): DialogBody => getAppPart('dialogBodies')?.[id] ?? EndedDialog;
