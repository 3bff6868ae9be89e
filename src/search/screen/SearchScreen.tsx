import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { QuickActionMode } from '#/betslip/model/betslipTypes';
import { getQuickActionMode } from '#/betslip/model/selectors/betslipSelectors';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import type { ScreenCloser } from '#/navigation/headers/HeaderDoneButton';
import { closeButton } from '#/navigation/routes/screenConfig';
import { QuickActionContainer } from '#/navigation/tabs/QuickActionContainer';
import { QuickActionWrapper } from '#/navigation/tabs/QuickActionWrapper';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { SearchContent } from './SearchContent';

/** The header is one with the search bar below it. */
function useSearchHeader() {
  const navigation = useNavigation();
  const { type, backgroundColors } = useStyleTheme();
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerStyle: { backgroundColor: backgroundColors.content },
        headerTintColor: type === SportsbookThemeMode.DARK ? 'white' : 'black',
        headerRight: closeButton(navigation as unknown as ScreenCloser, { textColor: 'primary', isBold: false }),
      }),
    [navigation, type, backgroundColors],
  );
}

/** The search, over the page that the customer came from; the betslip is at hand. */
export default function SearchScreen() {
  useSearchHeader();
  const dispatch = useStoreDispatch();
  const mode = useStateSelector(getQuickActionMode);
  const [modeBefore] = useState(mode);
  useEffect(() => {
    dispatch(betslipActions.setQuickActionMode(QuickActionMode.BAB));
    return () => void dispatch(betslipActions.setQuickActionMode(modeBefore));
  }, [dispatch, modeBefore]);
  return (
    <QVScreenBase backgroundColor="content">
      <QVScreenBaseBody>
        <QuickActionWrapper
          variant="screen"
          includeKeyboardPadding
          mainContent={<SearchContent />}
          bottomContent={<QuickActionContainer />}
        />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
