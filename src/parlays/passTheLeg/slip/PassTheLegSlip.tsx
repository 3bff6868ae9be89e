import { useMinutes } from '#/config/rendering/useMinutes';
import { LoadingSkeleton } from '#/content-components/loading/LoadingSkeleton';
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Text } from '#/design-system/sportsbook/text/Text';
import { BodyText, Box, Flex, HeaderText } from '#/design-system/talvora';
import type { SharedBet } from '#/services/sharedBets/sharedBetsMethods';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getCreatedText, getLegText } from '../groupBuildTexts';
import { loadGroupBuild } from '../legs/loadGroupBuild';
import { useCollabBetSlipId } from '../useCollabBetSlipId';
import { AddToBetSlipButton } from './AddToBetSlipButton';
import { PICTURE_SIZE } from './PassTheLegSlipBetLegListItemSeparator';
import { PassTheLegSlipBetLegList } from './PassTheLegSlipBetLegList';
import { PassTheLegTooltip } from './PassTheLegTooltip';

function PassTheLegSlipBetLegCounter({ legCount, createdAt }: { legCount: number; createdAt?: string }) {
  const created = getCreatedText(createdAt, useMinutes());
  return (
    <Flex direction="column" flexShrink={0}>
      <HeaderText size="lg" color="contentStrong">
        {getLegText(legCount)}
      </HeaderText>
      {created !== '' && (
        <BodyText size="md" color="contentSubtle">
          {created}
        </BodyText>
      )}
    </Flex>
  );
}

function PassTheLegSlipBetLegListEmptyState() {
  const copy = QVLocalisedString('passTheLeg.legSlip.noLegs');
  return (
    <Flex direction="column" align="center" gap="space2" py="space6">
      <Icon name="Shoe" />
      <Text fontSize="title" color="heading" textAlign="center" accessibilityRole="header">
        {copy.title}
      </Text>
      <Text color="copy" textAlign="center" marginX="base">
        {copy.subtitle}
      </Text>
    </Flex>
  );
}

const Skeleton = () => (
  <Flex direction="column" gap="space6">
    {[0, 1, 2].map((leg) => (
      <Flex key={leg} gap="space3">
        <LoadingSkeleton width={PICTURE_SIZE} height={PICTURE_SIZE} radius="borderRadiusCircle" />
        <Flex direction="column" gap="space2">
          <LoadingSkeleton width={140} height={12} />
          <LoadingSkeleton width={90} height={10} />
          <LoadingSkeleton width={180} height={10} />
        </Flex>
      </Flex>
    ))}
  </Flex>
);

const SlipBody = ({ sharedBet, sharedBet: { legs = [], createdAt } }: { sharedBet: SharedBet }) => (
  <>
    <PassTheLegTooltip legs={legs} />
    <Flex wrap align="center" justify="space-between" gap="space3">
      <PassTheLegSlipBetLegCounter legCount={legs.length} createdAt={createdAt} />
      <Box flexShrink={1}>
        <AddToBetSlipButton sharedBet={sharedBet} />
      </Box>
    </Flex>
    {legs.length > 0 ? <PassTheLegSlipBetLegList sharedBet={sharedBet} /> : <PassTheLegSlipBetLegListEmptyState />}
  </>
);

/** Stands for a group build without an id, which nobody can load. */
const nobodys: SharedBet = { id: '', legs: [] };

/** All legs of the group build that the page is about. The page keeps it fresh. */
export function PassTheLegSlip() {
  const dispatch = useStoreDispatch();
  const collabBetSlipId = useCollabBetSlipId();
  const groupBuild = useStateSelector(({ passTheLeg }) => passTheLeg.sharedBets[collabBetSlipId]);
  const { data, error } = collabBetSlipId ? (groupBuild ?? {}) : { data: nobodys };
  // The page asks again by itself, too.
  const retry = () => void dispatch(loadGroupBuild(collabBetSlipId)).promise.catch(() => undefined);
  return (
    <Flex direction="column" gap="space4" px="space4" pb="space6" pt="space3" bg="backgroundSurface">
      {data ? <SlipBody sharedBet={data} /> : error ? <PageFailed onRetry={retry} /> : <Skeleton />}
    </Flex>
  );
}
