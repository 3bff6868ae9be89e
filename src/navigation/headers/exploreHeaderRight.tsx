import { HeaderDoneButton, type ScreenCloser } from './HeaderDoneButton';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { AllSportsIcon } from './AllSportsIcon';
import { HeaderEnd } from './HeaderEnd';
import { SearchIcon } from './SearchIcon';

/** Ways on for a page in its own tab, the way back for one that stands over the tabs. */
export function exploreHeaderRight(hasIcons: boolean, navigation: ScreenCloser) {
  if (!hasIcons) return <HeaderDoneButton navigation={navigation} />;
  return (
    <HeaderEnd>
      <AllSportsIcon />
      <Column marginLeft="base">
        <SearchIcon />
      </Column>
    </HeaderEnd>
  );
}
