/*
 * Shows the session's duration in bold after its label, in a text that doesn't shrink when its row
 * gets narrow.
 */
import { Text } from '#/design-system/sportsbook';
import { useSessionDuration } from '#/navigation/responsibleGaming/useSessionDuration';

/** How long the customer has been logged in. */
export function SessionTime() {
  const duration = useSessionDuration();
  return (
    <Text flexShrink={0} color="contentOnDark" fontSize="tinycopy" fontVariation="numeric">
      {`${QVLocalisedString('account.balance.sessionTime')}: `}
      <Text fontVariation="bold">{duration}</Text>
    </Text>
  );
}
