import { placeFor } from '#/config/dependencies/placeFor';
import { getLoginStatus, isCustomerAwaited } from '#/config/session/sessionSelectors';
import { DisplaySize, useDisplayDimensions, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { useStateSelector } from '#/store/useStateSelector';
import { textScale } from '#/config/theme/textScale';
import { JoinButton } from '../entry/JoinButton';
import { LoginButton } from '../entry/LoginButton';
import { SearchIcon } from './SearchIcon';

/** Balance and account menu of a customer who is logged in, and what stands there till then. */
const LoggedInAccountHeader = placeFor('LoggedInAccountHeader');
const AccountSkeleton = placeFor('AccountSkeleton');

/** The account's end of the header. */
export function Account() {
  const isLarge = useDisplaySize() === DisplaySize.LARGE;
  return (
    <Row
      height={66}
      style={{ marginLeft: 'auto' }}
      paddingRight={isLarge ? 'base' : 'siblingSpace'}
      alignSelf="center"
      alignChildren="center"
    >
      <AccountContent isLarge={isLarge} />
    </Row>
  );
}

function AccountContent({ isLarge }: { isLarge: boolean }) {
  const isAwaited = useStateSelector(isCustomerAwaited);
  const status = useStateSelector(getLoginStatus);
  if (status === 'LOGGED_IN') return <LoggedInAccountHeader isLargeScreen={isLarge} />;
  if (status === 'LOGGED_OUT' && !isAwaited) return <EntryButtons isLarge={isLarge} />;
  return isLarge ? <AccountSkeleton /> : null;
}

function EntryButtons({ isLarge }: { isLarge: boolean }) {
  const fontSize = useDisplayDimensions().width / textScale < 300 ? 'smallcopy' : 'default';
  const minWidth = isLarge ? 95 : undefined;
  return (
    <>
      {isLarge ? (
        <SearchIcon size={32} isLargeScreen />
      ) : (
        <Row marginRight={8}>
          <SearchIcon />
        </Row>
      )}
      <LoginButton
        text={QVLocalisedString('account.login')}
        fontSize={fontSize}
        minWidth={minWidth}
        accessibilityLabel={QVLocalisedString('accessibility.header.login')}
      />
      <JoinButton
        text={QVLocalisedString(isLarge ? 'account.join' : 'account.justJoin')}
        fontSize={fontSize}
        minWidth={minWidth}
        marginLeft={0}
        marginRight={0}
        accessibilityLabel={QVLocalisedString('accessibility.header.join')}
      />
    </>
  );
}
