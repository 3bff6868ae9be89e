import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import { readInput } from '../../refusal.ts';
import { findEvent } from './findEvent.ts';
import { requireRegion, requireSession, service } from '../service.ts';

const subscription = v.object({ eventId: v.number(), marketSelections: v.pipe(v.array(v.unknown()), v.minLength(1)) });

/** Only takes note: the device that shows the bet outside the app isn't played. */
export const liveActivityService = service(HostType.LIVE_ACTIVITY, {
  'POST /liveActivity/subscribe': (call) => {
    requireSession(call);
    requireRegion(call);
    const data = readInput(subscription, call.body);
    findEvent(call.world, data.eventId);
    return { data };
  },
});
