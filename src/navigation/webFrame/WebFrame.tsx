import { type ReactNode, useRef } from 'react';
import type { View } from 'react-native';
import { RouteNames } from '#/config/routes/routeNames';
import {
  DisplaySize,
  useDisplayDimensions,
  useDisplaySize,
  WindowPart,
} from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { BetslipPanel, betSlipWidthLargeScreen } from './BetslipPanel';
import { BottomNavigationBar } from './BottomNavigationBar';
import { useDFSTabView } from './header/useDFSTabView';
import type { NavigationItem } from './navigationItem';
import { RowArrows } from './RowArrows';
import { SkipToBetslip } from './SkipToBetslip';
import { useIsBetslipBeside } from './useIsBetslipBeside';
import { useStopBehindPrice } from './useStopBehindPrice';
import { useWheelBesideList } from './useWheelBesideList';
import { WebNavigation } from './WebNavigation';

const items: readonly NavigationItem[] = [
  { label: QVLocalisedString('app.tabs.home'), routeName: RouteNames.HOME, icon: 'home' },
  { label: QVLocalisedString('app.tabs.live'), routeName: RouteNames.LIVE, icon: 'liveNow' },
  { label: QVLocalisedString('app.tabs.allSports'), routeName: RouteNames.ALL_SPORTS, icon: 'allSportsSearch' },
  { label: QVLocalisedString('app.tabs.myBets'), routeName: RouteNames.MY_BETS, icon: 'myBets' },
];

/** From here on a page's title and tabs would lose the column of rows below them. */
const WIDEST_PAGE = 1200;

/** Its title and tabs would end in the middle of the ground: with room beside it, a page is a sheet with edges. */
const sheetEdges = {
  shadow: { orientation: 'center', blur: 6 },
  // Where a shadow hardly shows.
  borderLeftWidth: 1,
  borderRightWidth: 1,
  borderColor: 'internal',
} as const;

/** The web site around the app's screens, which scroll in what header, bar and betslip leave of the window. */
export function WebFrame({ children }: { children: ReactNode }) {
  const { hideBottomNavigation } = useDFSTabView();
  const isBetslipBeside = useIsBetslipBeside();
  const isLarge = useDisplaySize() === DisplaySize.LARGE;
  const { width } = useDisplayDimensions();
  const betslip = useRef<View>(null);
  useWheelBesideList();
  useStopBehindPrice();
  const room = isBetslipBeside ? width - betSlipWidthLargeScreen : width;
  const pageWidth = Math.min(room, WIDEST_PAGE);
  return (
    <>
      {isBetslipBeside && <SkipToBetslip onSkip={() => betslip.current?.focus()} />}
      <WebNavigation items={items}>
        <Row fill>
          <Column fill>
            <WindowPart value={isLarge ? { left: (room - pageWidth) / 2, width: pageWidth } : {}}>
              <Column type="main" fill width={pageWidth} alignSelf="center" {...(pageWidth < room && sheetEdges)}>
                {children}
              </Column>
            </WindowPart>
            {/* A wide header leads to the pages itself. */}
            {!isBetslipBeside && !hideBottomNavigation && <BottomNavigationBar items={isLarge ? [] : items} />}
          </Column>
          {isBetslipBeside && <BetslipPanel ref={betslip} />}
        </Row>
        {isBetslipBeside && <RowArrows />}
      </WebNavigation>
    </>
  );
}
