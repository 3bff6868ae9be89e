import { isWeb } from '#/config/platform/platformChecks';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { useStillWaiting } from '#/services/http/hooks/useStillWaiting';

export function MembershipProgress() {
  const { textColors } = useStyleTheme();
  return (
    <Column fill alignChildren="center" contentPosition="center" backgroundColor="qvProProgramBackground">
      <ProgressView dotColor={textColors.qvPro} />
    </Column>
  );
}

/** Stands in until the customer's location is known. The web site never finds out. */
export function MembershipLocation() {
  const isStillWaiting = useStillWaiting(isWeb ? undefined : 'location');
  if (isStillWaiting) return <MembershipProgress />;
  return (
    <Column fill backgroundColor="screen">
      <ScreenEmptyState
        titleCopy="promotions.quorvelPro.unableToVerifiyLocation.title"
        subtitleCopy="promotions.quorvelPro.unableToVerifiyLocation.body"
        buttonCopy="promotions.quorvelPro.unableToVerifiyLocation.button"
        buttonShouldNavigateBack
      />
    </Column>
  );
}
