import { useState } from 'react';
import { placeFor } from '#/config/dependencies/placeFor';
import { useEventScreenContext } from '../screen/EventScreenContext';
import { EventFinishedState } from './EventFinishedState';
import { OddsContent } from './OddsContent';
import { useIsDynamicEventPageSupported } from './useIsDynamicEventPageSupported';

const DataDrivenEventOdds = placeFor('DataDrivenEventOdds');

/** The odds of a game: as the gateway lays them out, where it does, else by tabs. */
export function OddsPill({ eventId }: { eventId: number }) {
  const { data, isFinished } = useEventScreenContext();
  const isDynamic = useIsDynamicEventPageSupported(data?.eventInfo?.eventTypeId, data?.eventInfo?.competitionId);
  const [hasLayout, setHasLayout] = useState(false);
  if (isFinished) return <EventFinishedState eventId={eventId} />;
  return (
    <>
      {isDynamic && <DataDrivenEventOdds eventId={eventId} onContent={setHasLayout} />}
      {!(isDynamic && hasLayout) && <OddsContent eventId={eventId} />}
    </>
  );
}
