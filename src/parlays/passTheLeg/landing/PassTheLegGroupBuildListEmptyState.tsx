import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { PassTheLegHeroCard } from '../PassTheLegHeroCard';

interface EmptyStateProps {
  onPressCreateGroupBuild: () => void;
  isCreatingNewGroupBuild: boolean;
  onPressHowItWorks: () => void;
}

/** For customers without a group build: how to come by one. */
export function PassTheLegGroupBuildListEmptyState(props: EmptyStateProps) {
  const { onPressCreateGroupBuild, isCreatingNewGroupBuild } = props;
  return (
    <Column fill backgroundColor="screen">
      <Column paddingX="screenEdge" paddingTop="screenEdge">
        <PassTheLegHeroCard {...props} />
      </Column>
      <ScreenEmptyState
        icon="FieldGoal"
        titleCopy="passTheLeg.landing.noGroupBuilds.heading"
        subtitleCopy="passTheLeg.landing.noGroupBuilds.subText"
        buttonCopy="passTheLeg.landing.noGroupBuilds.buttonLabel"
        buttonAction={{
          disabled: isCreatingNewGroupBuild,
          accessibilityLabel: QVLocalisedString('passTheLeg.landing.noGroupBuilds.buttonLabel'),
          children: isCreatingNewGroupBuild ? <ProgressView /> : undefined,
          testID: 'start-group-draft-button',
          onInteraction: onPressCreateGroupBuild,
        }}
      />
    </Column>
  );
}
