/*
 * Shows the customer's name on one line, cut off with an ellipsis when too long, and above it the
 * avatar if the caller asks for it.
 */
import { Avatar, Column, Text } from '#/design-system/sportsbook';
import { useStateSelector } from '#/store/useStateSelector';
import { labelCase } from '../labelCase';
import { getUserAvatarUrl, getUsername } from '../model/userSelectors';

export function User({ showAvatar = false }: { showAvatar?: boolean }) {
  const name = useStateSelector(getUsername);
  // Read in either case, as hooks can't depend on showAvatar.
  const avatarUrl = useStateSelector(getUserAvatarUrl);
  return (
    <Column shrink alignChildren="center" gap="smaller">
      {showAvatar && <Avatar src={avatarUrl} size={32} />}
      <Text
        color="contentOnDark"
        fontSize="subtitle"
        fontVariation="condensed"
        textTransform={labelCase}
        numberOfLines={1}
        ellipsizeMode="tail"
      >
        {name}
      </Text>
    </Column>
  );
}
