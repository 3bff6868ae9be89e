import { HeaderDoneButton, type ScreenCloser } from '#/navigation/headers/HeaderDoneButton';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { HeaderEnd } from '#/navigation/headers/HeaderEnd';
import { SearchIcon } from '#/navigation/headers/SearchIcon';
import { AllSportsIcon } from './AllSportsIcon';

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
