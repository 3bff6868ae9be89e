import { useEffect, useState } from 'react';
import { placeFor } from '#/config/dependencies/placeFor';
import { useEventScreenContext } from '../screen/EventScreenContext';
import { EventFinishedState } from './EventFinishedState';
import { OddsContent } from './OddsContent';
import { OddsSkeleton } from './OddsSkeleton';

const DataDrivenEventOdds = placeFor('DataDrivenEventOdds');

/** A layout that comes later than this takes the place of the tabs. */
const PATIENCE_IN_MS = 2_000;

/** The odds of a game: as the gateway lays them out, where it does, else by tabs. */
export function OddsPill({ eventId }: { eventId: number }) {
  const { isDynamic, isLaidOut, isFinished } = useEventScreenContext();
  // Unknown until the gateway has answered: nobody is to aim at a price that is about to move.
  const [hasContent, setHasContent] = useState<boolean>();
  const hasLayout = isLaidOut !== false && hasContent;
  useEffect(() => {
    const timer = setTimeout(() => setHasContent((known) => known ?? false), PATIENCE_IN_MS);
    return () => clearTimeout(timer);
  }, []);
  if (isFinished) return <EventFinishedState eventId={eventId} />;
  if (!isDynamic) return <OddsContent eventId={eventId} />;
  return (
    <>
      {isLaidOut !== false && <DataDrivenEventOdds eventId={eventId} onContent={setHasContent} />}
      {hasLayout === undefined && <OddsSkeleton />}
      {hasLayout === false && <OddsContent eventId={eventId} />}
    </>
  );
}
