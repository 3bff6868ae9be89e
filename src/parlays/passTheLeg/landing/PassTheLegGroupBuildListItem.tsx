import { useMinutes } from '#/config/rendering/useMinutes';
import { BodyText, Box, Button, Card, Flex, HeaderText } from '#/design-system/talvora';
import type { SharedBetListEntry } from '#/services/sharedBets/sharedBetsMethods';
import { getCreatedText, toTitleCase } from '../groupBuildTexts';

interface GroupBuildListItemProps {
  groupBuild: SharedBetListEntry;
  groupBuildNumber: number;
  onPress: () => void;
}

const keys = 'passTheLeg.groupBuildCard';

/** A group build in the customer's list. */
export function PassTheLegGroupBuildListItem({ groupBuild, groupBuildNumber, onPress }: GroupBuildListItemProps) {
  const { id, ownerName = '', totalLegs = 0, savedDate } = groupBuild;
  const created = getCreatedText(savedDate, useMinutes());
  return (
    <Card p="space4">
      <Flex align="center" justify="space-between" gap="space3">
        <Flex direction="column" flex={1} minWidth={0} gap="space1">
          <HeaderText size="md" fontSize="fontSize050" letterSpacing="letterSpacing010">
            {QVLocalisedString(`${keys}.creator`, { user: toTitleCase(ownerName), count: groupBuildNumber })}
          </HeaderText>
          <Flex wrap align="center" gap="space1">
            {created !== '' && (
              <>
                <BodyText fontSize="fontSize040" color="contentSubtle">
                  {created}
                </BodyText>
                <BodyText color="contentSubtle">·</BodyText>
              </>
            )}
            <BodyText fontSize="fontSize040">
              {QVLocalisedString(`${keys}.numberOfLegs.${totalLegs === 1 ? 'one' : 'multiple'}`, { count: totalLegs })}
            </BodyText>
          </Flex>
        </Flex>
        <Box>
          <Button
            variant="tertiary"
            label="View"
            testID={`view-collab-${id}`}
            accessibilityLabel={QVLocalisedString(`${keys}.viewButton`)}
            accessibilityHint={`View collaborative bet created by ${ownerName}`}
            onPress={onPress}
          />
        </Box>
      </Flex>
    </Card>
  );
}
