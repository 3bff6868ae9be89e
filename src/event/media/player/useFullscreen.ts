import { useEffect, useState } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { appStateActions, Rotation } from '#/navigation/model/appStateSlice';
import { VizNotice } from '#/shell/webPages/vizNotice';
import { useStoreDispatch } from '#/store/useStoreDispatch';

/** While a video fills the screen, which is the page's own doing, the phone lies on its side, and nothing stands around it. */
export function useFullscreen() {
  const isOffered = useFeatureFlag(Flag.VORN_ENABLE_GENIUS_SPORTS_FULLSCREEN);
  const dispatch = useStoreDispatch();
  const [isFullscreen, setIsFullscreen] = useState(false);
  useEffect(() => {
    if (!isFullscreen || !isOffered) return undefined;
    const { setScreenRotationOverride, setUIConfig } = appStateActions;
    dispatch(setScreenRotationOverride(Rotation.LANDSCAPE_ONLY));
    dispatch(setUIConfig({ hideTabBar: true, hideAlertBanner: true, eventPageFullscreenVideoVisible: true }));
    return () => {
      dispatch(setScreenRotationOverride(null));
      dispatch(setUIConfig({ hideTabBar: false }));
    };
  }, [isFullscreen, isOffered, dispatch]);
  return (action: string) => {
    if (action === VizNotice.FULLSCREEN) setIsFullscreen((isFull) => !isFull);
    if (action === 'VIDEO_MAXIMIZED') setIsFullscreen(true);
    if (action === 'VIDEO_MINIMIZED' || action === 'VIDEO_CLOSED') setIsFullscreen(false);
  };
}
