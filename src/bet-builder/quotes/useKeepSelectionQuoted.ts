import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { quoteActiveExperiences } from '../earlier/freshness/quoteActiveExperiences';
import { getCombinationQuoteThunk } from './getCombinationQuote';
import { useKeepQuoted } from './useKeepQuoted';

/** For the betslip that all games share, whatever page is open. */
export function useKeepSelectionQuoted() {
  const dispatch = useStoreDispatch();
  const usesChapi = useFeatureFlag(Flag.ZEP_USE_CHAPI) === true;
  const isGlobalBetslip = useFeatureFlag(Flag.ZEP_OBP_ENABLE_GLOBAL_BETSLIP) === true;
  const quote = usesChapi ? getCombinationQuoteThunk : quoteActiveExperiences;
  useKeepQuoted(() => dispatch(quote()), usesChapi || isGlobalBetslip);
}
