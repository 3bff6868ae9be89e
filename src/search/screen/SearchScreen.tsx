import { useEffect, useState } from 'react';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { QuickActionMode } from '#/betslip/model/betslipTypes';
import { getQuickActionMode } from '#/betslip/model/selectors/betslipSelectors';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { QuickActionContainer } from '#/navigation/tabs/QuickActionContainer';
import { QuickActionWrapper } from '#/navigation/tabs/QuickActionWrapper';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { SearchContent } from './SearchContent';

/** The search, over the page that the customer came from; the betslip is at hand. */
export default function SearchScreen() {
  const dispatch = useStoreDispatch();
  const mode = useStateSelector(getQuickActionMode);
  const [modeBefore] = useState(mode);
  useEffect(() => {
    dispatch(betslipActions.setQuickActionMode(QuickActionMode.BAB));
    return () => void dispatch(betslipActions.setQuickActionMode(modeBefore));
  }, [dispatch, modeBefore]);
  return (
    <QVScreenBase safePaddingBottom backgroundColor="content">
      <QVScreenBaseBody>
        <QuickActionWrapper variant="screen" mainContent={<SearchContent />} bottomContent={<QuickActionContainer />} />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
