import { useNavigation as useScreenNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { LoadingSkeleton } from '#/content-components/loading/LoadingSkeleton';
import { RouteNames } from '#/config/routes/routeNames';
import { Box, Flex } from '#/design-system/talvora';
import { List } from '#/design-system/sportsbook/lists/List';
import { FailedPage } from '#/navigation/emptyStates/FailedPage';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { GROUP_BUILDS_COUNT_MAX } from '../groupBuildRules';
import { PassTheLegGateKeeping } from '../PassTheLegGateKeeping';
import { PassTheLegHeroCard } from '../PassTheLegHeroCard';
import type { GroupBuildParams } from '../useCollabBetSlipId';
import { PassTheLegGroupBuildListEmptyState } from './PassTheLegGroupBuildListEmptyState';
import { PassTheLegGroupBuildListItem } from './PassTheLegGroupBuildListItem';
import { startGroupBuild } from './startGroupBuild';
import { useGroupBuilds } from './useGroupBuilds';

const PassTheLegLandingSkeleton = () => (
  <Flex direction="column" flex={1} gap="space3" p="space4" overflow="hidden" bg="backgroundSurface">
    <LoadingSkeleton width="100%" height={170} radius="borderRadius040" />
    {[0, 1, 2].map((card) => (
      <LoadingSkeleton key={card} width="100%" height={80} radius="borderRadius030" />
    ))}
  </Flex>
);

function PassTheLegLandingScreenContent() {
  const { navigate } = useNavigation();
  const { groupBuilds, hasFailed, refresh } = useGroupBuilds();
  const dispatch = useStoreDispatch();
  const screen = useScreenNavigation();
  const [isCreatingNewGroupBuild, setIsCreating] = useState(false);
  async function create() {
    setIsCreating(true);
    const collabBetSlipId = await dispatch(startGroupBuild(groupBuilds?.map(({ id }) => id) ?? []));
    setIsCreating(false);
    if (!collabBetSlipId) return;
    // Who has gone elsewhere meanwhile finds it in the list.
    if (screen.isFocused()) navigate(RouteNames.PASS_THE_LEG, { collabBetSlipId });
    void refresh();
  }
  const actions = {
    isCreatingNewGroupBuild,
    onPressCreateGroupBuild: () => void create(),
    onPressHowItWorks: () => navigate(RouteNames.PASS_THE_LEG_HOW_IT_WORKS),
  };

  if (!groupBuilds) return hasFailed ? <FailedPage onRetry={() => void refresh()} /> : <PassTheLegLandingSkeleton />;
  if (groupBuilds.length === 0) return <PassTheLegGroupBuildListEmptyState {...actions} />;
  // The newest comes first, and each keeps its number.
  const numbered = groupBuilds.map((groupBuild, index) => ({ groupBuild, groupBuildNumber: index + 1 })).toReversed();
  return (
    <Box flex={1} bg="backgroundSurface">
      <List
        fill
        items={numbered}
        keyExtractor={({ groupBuild }) => groupBuild.id}
        headerComponent={
          <Box p="space4" pb="space3">
            <PassTheLegHeroCard {...actions} isCreationDisabled={groupBuilds.length >= GROUP_BUILDS_COUNT_MAX} />
          </Box>
        }
        itemRenderer={({ groupBuild, groupBuildNumber }) => (
          <Box px="space4" pb="space3">
            <PassTheLegGroupBuildListItem
              groupBuild={groupBuild}
              groupBuildNumber={groupBuildNumber}
              onPress={() =>
                // The web site's address holds the id alone: a reload needs it.
                navigate(RouteNames.PASS_THE_LEG, {
                  collabBetSlipId: groupBuild.id,
                  collabBetSlip: groupBuild,
                  groupBuildNumber,
                })
              }
            />
          </Box>
        )}
      />
    </Box>
  );
}

/** The customer's group builds. A link to one opens it over this screen. */
export default function PassTheLegLandingScreen() {
  const { navigate } = useNavigation();
  const params = useScreenRouteParams<GroupBuildParams>();
  const followLink = useEffectEvent(({ collabBetSlipId }: GroupBuildParams) => {
    if (collabBetSlipId) navigate(RouteNames.PASS_THE_LEG, { collabBetSlipId });
  });
  // The same link once more brings new params. The stack around this screen takes nothing before it stands itself.
  useEffect(() => {
    const timer = setTimeout(() => followLink(params));
    return () => clearTimeout(timer);
  }, [params]);
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <PassTheLegGateKeeping Loading={<PassTheLegLandingSkeleton />}>
          <PassTheLegLandingScreenContent />
        </PassTheLegGateKeeping>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
