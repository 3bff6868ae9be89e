import { HeaderDoneButton, type ScreenCloser } from '#/design-system/sportsbook/headers/HeaderDoneButton';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { AllSportsIcon } from './AllSportsIcon';
import { SearchIcon } from './SearchIcon';

/** Ways on for a page in its own tab, the way back for one that stands over the tabs. */
export function exploreHeaderRight(hasIcons: boolean, navigation: ScreenCloser) {
  if (!hasIcons) return <HeaderDoneButton navigation={navigation} />;
  return (
    <Row alignChildren="center" contentPosition="center">
      <AllSportsIcon />
      <Column marginLeft="base">
        <SearchIcon />
      </Column>
    </Row>
  );
}
