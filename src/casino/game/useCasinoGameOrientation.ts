import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { appStateActions, Rotation } from '#/navigation/model/appStateSlice';
import { useStoreDispatch } from '#/store/useStoreDispatch';

/** Games that give a reward are drawn for an upright phone only. */
const isRewardsMachine = (gameUrl = '') => gameUrl.toLowerCase().includes('rgi=incentive_games');

/** Lets the phone be turned during a game that can be played either way. */
export function useCasinoGameOrientation() {
  const dispatch = useStoreDispatch();
  const { name } = useRoute();
  const { gameUrl, shouldBeLockedInPortrait = name === RouteNames.CASINO_PARTIAL_MODAL } = useScreenRouteParams<{
    gameUrl?: string;
    shouldBeLockedInPortrait?: boolean;
  }>();
  const isLocked = shouldBeLockedInPortrait || isRewardsMachine(gameUrl);

  useEffect(() => {
    if (!isLocked) dispatch(appStateActions.setScreenRotation(Rotation.FREE));
    return () => void dispatch(appStateActions.setScreenRotation(Rotation.PORTRAIT));
  }, [isLocked, dispatch]);
}
