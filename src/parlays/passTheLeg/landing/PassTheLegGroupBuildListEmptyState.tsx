import { ScrollView } from 'react-native';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { BodyText, Box, Button, Flex } from '#/design-system/talvora';
import { PassTheLegHeroCard } from '../PassTheLegHeroCard';

interface EmptyStateProps {
  onPressCreateGroupBuild: () => void;
  isCreatingNewGroupBuild: boolean;
  onPressHowItWorks: () => void;
}

/** For customers without a group build: how to come by one. */
export function PassTheLegGroupBuildListEmptyState(props: EmptyStateProps) {
  const copy = QVLocalisedString('passTheLeg.landing.noGroupBuilds');
  const { onPressCreateGroupBuild, isCreatingNewGroupBuild } = props;
  return (
    <Box flex={1} px="space4" bg="backgroundSurface">
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1, paddingTop: 16, paddingBottom: 16, gap: 12 }}
      >
        <PassTheLegHeroCard {...props} />
        <Flex direction="column" flexGrow={1} align="center" justify="center" gap="space3">
          <Icon name="emptyStateNfl" />
          <BodyText size="xl" color="contentStrong" textAlign="center" accessibilityRole="header">
            {copy.heading}
          </BodyText>
          <BodyText size="md" textAlign="center">
            {copy.subText}
          </BodyText>
          <Button
            variant="secondary"
            label={copy.buttonLabel}
            loading={isCreatingNewGroupBuild}
            testID="start-group-draft-button"
            onPress={onPressCreateGroupBuild}
          />
        </Flex>
      </ScrollView>
    </Box>
  );
}
