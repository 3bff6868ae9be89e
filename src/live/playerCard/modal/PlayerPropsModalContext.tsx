import { createContext, type ReactNode, use } from 'react';
import { useIsEventLive } from '../../scores/useGetEventStatus';

interface PlayerPropsModalContextValue {
  /** Whether the card's event is on. */
  isLive?: boolean;
}

const PlayerPropsModalContentContext = createContext<PlayerPropsModalContextValue>({});

export const usePlayerPropsModalContext = () => use(PlayerPropsModalContentContext);

interface PlayerPropsModalContentProviderProps {
  eventId: number | undefined;
  children: ReactNode;
}

/** All live marks of the card follow the event's one status. */
export function PlayerPropsModalContentProvider({ eventId, children }: PlayerPropsModalContentProviderProps) {
  const isLive = useIsEventLive(eventId);
  return <PlayerPropsModalContentContext value={{ isLive }}>{children}</PlayerPropsModalContentContext>;
}
