import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useFirstDocument } from '#/services/http/hooks/useFirstDocument';

/** Teams and players of a live event. They don't change while it is on. */
export function useGetPlayers(eventId: number) {
  const { methods } = useDependencies();
  return useFirstDocument(() => methods[HostType.QVX_API].getPlayers.fetch(eventId));
}
