import { type ReactNode, useEffect, useRef } from 'react';
import { EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { placeFor } from '#/config/dependencies/placeFor';
import { RouteNames } from '#/config/routes/routeNames';
import { LoadingSkeleton } from '#/content-components/loading/LoadingSkeleton';
import { MarketLayoutLoadingSkeleton } from '#/content-components/marketLoading/MarketLayoutLoadingSkeleton';
import { TabLoadingSkeleton } from '#/content-components/pills/TabLoadingSkeleton';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { Box, Flex } from '#/design-system/talvora';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useGetSharedBet } from '#/services/sharedBets/useSharedBets';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { passTheLegActions } from '../../model/passTheLegSlice';
import { toTitleCase } from '../groupBuildTexts';
import { loadGroupBuild } from '../legs/loadGroupBuild';
import { PassTheLegGateKeeping } from '../PassTheLegGateKeeping';
import { PassTheLegHeroCard } from '../PassTheLegHeroCard';
import { PassTheLegToasts } from '../toasts/PassTheLegToasts';
import { useCollabBetSlipId } from '../useCollabBetSlipId';
import { useGetSharedBetSummaryFromRouteParams } from './useGetSharedBetSummaryFromRouteParams';

const PassTheLegPage = placeFor('PassTheLegPage');

/** From the customer's own list the group build has a number. */
function getModalTitle(ownerName: string | undefined, groupBuildNumber: number | undefined): string {
  const keys = 'passTheLeg.screen.passTheLeg';
  if (!ownerName) return QVLocalisedString(`${keys}.title`);
  const names = { ownerName: toTitleCase(ownerName) };
  if (groupBuildNumber === undefined) return QVLocalisedString(`${keys}.dynamicTitle.visitor`, names);
  return QVLocalisedString(`${keys}.dynamicTitle.owner`, { ...names, groupBuildNumber });
}

const PassTheLegScreenLoadingSkeleton = () => (
  <Box flex={1} overflow="hidden" bg="backgroundSurface">
    {/* What doesn't fit is cut off: nothing gives way. */}
    <Box flexShrink={0}>
      <Box p="space4">
        <LoadingSkeleton width="100%" height={170} radius="borderRadius040" />
      </Box>
      <Flex overflow="hidden" pt="space3" pl="space2" mb="space3">
        {[0, 1, 2, 3].map((tab) => (
          <TabLoadingSkeleton key={tab} />
        ))}
      </Flex>
      {[0, 1, 2, 3].map((market) => (
        <MarketLayoutLoadingSkeleton key={market} buttonsPerRow={1} />
      ))}
    </Box>
  </Box>
);

/** Legs that friends add meanwhile appear with the next answer. */
function useFreshGroupBuild(collabBetSlipId: string) {
  const dispatch = useStoreDispatch();
  useGetSharedBet(collabBetSlipId, (id) => dispatch(loadGroupBuild(id)));
  useEffect(() => () => void dispatch(passTheLegActions.clearToasts({ collabBetSlipId })), [dispatch, collabBetSlipId]);
}

function PassTheLegScreenContent({ Loading }: { Loading: ReactNode }) {
  const { navigate } = useNavigation();
  const collabBetSlipId = useCollabBetSlipId();
  useFreshGroupBuild(collabBetSlipId);
  const showLegs = useRef<() => void>(null);
  return (
    <>
      <PassTheLegPage
        Loading={Loading}
        showLegs={showLegs}
        head={
          <Box p="space4">
            <PassTheLegHeroCard
              onPressHowItWorks={() => navigate(RouteNames.PASS_THE_LEG_HOW_IT_WORKS)}
              onPressInviteFriends={() => navigate(RouteNames.PASS_THE_LEG_SHARE, { collabBetSlipId })}
            />
          </Box>
        }
      />
      <PassTheLegToasts collabBetSlipId={collabBetSlipId} showLegs={() => showLegs.current?.()} />
    </>
  );
}

/** One group build: its legs, and the games from which friends add more. */
export default function PassTheLegScreen() {
  const { analytics } = useDependencies();
  const { navigate } = useNavigation();
  const status = useGetSharedBetSummaryFromRouteParams();
  const loading = <PassTheLegScreenLoadingSkeleton />;
  function close() {
    analytics.log(EventNames.PASS_THE_LEG_MODAL_CLOSED, { module: ModuleNames.PASS_THE_LEG });
    navigate(RouteNames.PASS_THE_LEG_LANDING);
  }
  return (
    <QVScreenBase>
      <QVScreenBaseHeader>
        <ModalHeader title={getModalTitle(status.bet?.ownerName, status.groupBuildNumber)} closeButtonAction={close} />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        <PassTheLegGateKeeping Loading={loading} sharedBetExistsStatus={status}>
          <PassTheLegScreenContent Loading={loading} />
        </PassTheLegGateKeeping>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
