/*
 * Maps a feature row to its component by the row's type, passing the event id on as a number; a
 * type without a case yields null, so nothing is drawn for it.
 */
import type { ReactElement } from 'react';
import type { FeatureRow } from '#/markets/model/rows/contentRows';
import { EventContentDisplayTypes } from '#/services/documents/content';
import { EventPulse } from '../pulse/EventPulse';
import { KelvoraLauncher } from './KelvoraLauncher';

const Kinds = EventContentDisplayTypes;

/** The rows of an event's tabs that are no markets. */
export function drawEventRow(row: FeatureRow): ReactElement | null {
  switch (row.type) {
    case Kinds.Pulse:
      return <EventPulse eventId={Number(row.eventId)} listKey={row.id} />;
    case Kinds.Kelvora:
      return <KelvoraLauncher eventId={Number(row.eventId)} />;
    default:
      return null;
  }
}
