/*
 * Draws the log-out button for two places, which differ in padding and in how the text spreads. A
 * press runs the function from useLogout, and useHighlight supplies both the handlers and the flag
 * that colours the text.
 */
import { Icon, Text, Touchable } from '#/design-system/sportsbook';
import { useLogout } from '../session/useLogout';
import { useHighlight } from '../useHighlight';

interface LogoutProps {
  /** The account screen, or the popup of the header. */
  caller: 'mobile-view' | 'popup';
  /** "right" pushes the icon to the far end. */
  iconPosition?: 'right';
}

export function Logout({ caller, iconPosition }: LogoutProps) {
  const logout = useLogout();
  const { isHighlighted, highlightEvents } = useHighlight();
  // In the popup there is no padding and the text fills the row, which pushes the icon to the end
  // even without iconPosition. The highlight changes the text's colour, not the icon's.
  return (
    <Touchable
      {...highlightEvents}
      accessibilityRole="button"
      direction="row"
      fill
      alignChildren="center"
      contentDistribution={iconPosition === 'right' ? 'space-between' : 'center'}
      minHeight={44}
      padding={caller === 'mobile-view' ? 'base' : 0}
      onInteraction={logout}
    >
      <Text fill={caller === 'popup'} color={isHighlighted ? 'logoutHover' : 'logout'}>
        {QVLocalisedString('account.logout')}
      </Text>
      <Icon name="logOut" size={16} fill="logout" />
    </Touchable>
  );
}
