import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { LocationNeeded } from '#/navigation/emptyStates/LocationNeeded';

export function MembershipProgress() {
  const { textColors } = useStyleTheme();
  return (
    <Column fill alignChildren="center" contentPosition="center" backgroundColor="qvProProgramBackground">
      <ProgressView dotColor={textColors.qvPro} />
    </Column>
  );
}

export const MembershipLocation = () => (
  <LocationNeeded
    titleCopy="promotions.quorvelPro.unableToVerifiyLocation.title"
    subtitleCopy="promotions.quorvelPro.unableToVerifiyLocation.body"
    Loading={MembershipProgress}
  />
);
