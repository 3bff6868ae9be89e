import { getSelectionNameWithHandicap } from '#/betslip/sharing/betPreview';
import { Avatar } from '#/design-system/sportsbook/images/Avatar';
import { BodyText, Box, Flex, HeaderText, LabelText } from '#/design-system/talvora';
import type { SharedBet, SharedBetLeg } from '#/services/sharedBets/sharedBetsMethods';
import { PassTheLegSlipBetLegListItemSeparator, PICTURE_SIZE } from './PassTheLegSlipBetLegListItemSeparator';
import { PassTheLegSlipBetLegListItemDeleteButton } from './PassTheLegSlipBetLegListItemDeleteButton';

/** For a friend who hasn't added a leg yet: the place where theirs will stand. */
function PassTheLegSlipBetLegListItemHeader() {
  const copy = QVLocalisedString('passTheLeg.legSlip.addYourLegListItem');
  return (
    <Box mt="space2">
      <Flex align="center" gap="space3">
        <Flex direction="column" align="center" width={PICTURE_SIZE}>
          <Flex
            align="center"
            justify="center"
            width={24}
            height={24}
            borderRadius={12}
            borderWidth={1}
            borderColor="brandSecondaryTint"
          >
            <Box width={4} height={4} borderRadius={2} borderWidth={2} borderColor="brandSecondaryTint" />
          </Flex>
          <PassTheLegSlipBetLegListItemSeparator numberOfLines={2} />
        </Flex>
        <Flex direction="column" flex={1}>
          <HeaderText size="sm" color="contentStrong">
            {copy.title}
          </HeaderText>
          <BodyText size="sm" color="contentStrong">
            {copy.subtitle}
          </BodyText>
        </Flex>
      </Flex>
      <PassTheLegSlipBetLegListItemSeparator />
    </Box>
  );
}

interface LegListItemProps {
  collabBetSlipId: string;
  leg: SharedBetLeg;
  isLast: boolean;
}

/** A friend's pick. */
function PassTheLegSlipBetLegListItem({
  collabBetSlipId,
  leg: { parts = [], contributedBy = {}, isOwner },
  isLast,
}: LegListItemProps) {
  const [part] = parts;
  if (!part) return null;
  const { selectionName, handicap, eventMarketDescription, eventDescription } = part;
  const name = getSelectionNameWithHandicap(selectionName, handicap, eventMarketDescription) ?? '';
  return (
    <>
      <Flex gap="space3">
        <Avatar src={contributedBy.avatarSrc} size={PICTURE_SIZE} />
        <Flex direction="column" flex={1}>
          <HeaderText size="sm">{name}</HeaderText>
          <LabelText size="md">{eventMarketDescription}</LabelText>
          <BodyText size="sm" color="contentSubtle">
            {eventDescription}
          </BodyText>
        </Flex>
        <Flex direction="column" align="end" justify="space-between" maxWidth="30%">
          {isOwner ? (
            <PassTheLegSlipBetLegListItemDeleteButton collabBetSlipId={collabBetSlipId} part={part} name={name} />
          ) : (
            <Box />
          )}
          <BodyText size="xs" color="contentSubtle" numberOfLines={1}>
            {contributedBy.displayName}
          </BodyText>
        </Flex>
      </Flex>
      {!isLast && <PassTheLegSlipBetLegListItemSeparator />}
    </>
  );
}

/** Who has added what, joined by a line. */
export function PassTheLegSlipBetLegList({ sharedBet: { id, isOwner, legs = [] } }: { sharedBet: SharedBet }) {
  const hasOwnLeg = legs.some((leg) => leg.isOwner);
  return (
    <Flex direction="column">
      {!isOwner && !hasOwnLeg && <PassTheLegSlipBetLegListItemHeader />}
      {legs.map((leg, index) => (
        <PassTheLegSlipBetLegListItem key={leg.id} collabBetSlipId={id} leg={leg} isLast={index === legs.length - 1} />
      ))}
    </Flex>
  );
}
