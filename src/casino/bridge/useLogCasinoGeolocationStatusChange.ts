/*
 * Logs an analytics event when the casino's geolocation status moves to one that has an event in
 * the table. A ref holds the last status seen, so the one present at mounting isn't reported.
 */
import { useEffect, useRef } from 'react';
import { selectProductGeolocationStatus } from '#/account/model/geolocationSelectors';
import type { GeolocationStatus } from '#/account/model/geolocationSlice';
import { type EventName, EventNames } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Product } from '#/config/environment/product';
import { useStateSelector } from '#/store/useStateSelector';

const events: Partial<Record<GeolocationStatus, EventName>> = {
  Renewing: EventNames.CASINO_GAME_GEOCOMPLY_BLOCK_WAGERING_SHOW,
  Errored: EventNames.CASINO_GAME_GEOCOMPLY_BLOCK_WAGERING_FAILURE,
  Verified: EventNames.CASINO_GAME_GEOCOMPLY_BLOCK_WAGERING_HIDE,
};
const selectStatus = selectProductGeolocationStatus(Product.CASINO);

/** Reports when play stops for a location check, and when and how it goes on. */
export function useLogCasinoGeolocationStatusChange() {
  const { analytics } = useDependencies();
  const status = useStateSelector(selectStatus);
  const reported = useRef(status);
  useEffect(() => {
    // The effect also runs at mounting and when analytics is replaced, and neither is a change of
    // status.
    if (reported.current === status) return;
    // Noted before the lookup, so that a status without an event counts too: Verified,
    // Invalidated, Verified logs the hide event again.
    reported.current = status;
    const event = events[status];
    if (event) analytics.log(event, {});
  }, [status, analytics]);
}
