import { useLogContentLoadedWithParams } from '#/analytics';
import { getEventPlayState } from '#/event/model/eventPlaySelectors';
import { useStateSelector } from '#/store/useStateSelector';

interface CustomPageShown {
  eventId: number | undefined;
  /** What the tab's game can be followed with; nothing until that is known. */
  media: readonly string[] | undefined;
  tabName: string;
}

/** Tells once that a page of editors shows its content, and whether there is a game above it. */
export function useLogContentLoadedForCustomPage({ eventId, media, tabName }: CustomPageShown) {
  const displayState = useStateSelector((state) =>
    eventId === undefined ? 'none' : getEventPlayState(state, eventId),
  );
  const hasMedia = Boolean(media?.length);
  useLogContentLoadedWithParams(
    {
      dataVizTypes: media,
      onDisplay: hasMedia ? 'match_view' : 'none',
      isDisplay: String(hasMedia),
      isLive: String(displayState === 'live'),
      displayState,
      tabActive: tabName,
    },
    () => tabName !== '' && media !== undefined,
  );
}
