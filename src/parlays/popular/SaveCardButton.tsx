import { use } from 'react';
import { useSaveSelections } from '#/betslip/saving/useSaveSelections';
import { Flag } from '#/config/flags/flag';
import { hasSavedBets } from '#/config/flags/hasSavedBets';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { useStateSelector } from '#/store/useStateSelector';
import { ParlaysModule } from './parlaysModule';
import { mapMarketsAndSelections } from './popularCardParts';

/** Keeps a card's parlay for later. */
export function SaveCardButton({ card }: { card: BettingOpportunity }) {
  const { isSaved, toggle } = useSaveSelections(mapMarketsAndSelections(card), use(ParlaysModule));
  const isOffered = useFeatureFlag(Flag.ZEP_ENABLE_SAVE_PARLAYS) === true && hasSavedBets();
  if (!useStateSelector(isLoggedIn) || !isOffered || card.type !== 'PARLAY') return null;
  return (
    <Touchable
      width={44}
      height="100%"
      alignChildren="center"
      contentPosition="center"
      hitSlop={5}
      effect="opacity"
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString('betSlipContainer.savedBets.label')}
      accessibilityState={{ selected: isSaved }}
      onInteraction={toggle}
    >
      <Icon
        name={isSaved ? 'bookmarkWhiteOutlineFilled' : 'bookmarkWhiteOutline'}
        size={20}
        fill="copyDarkBackground"
      />
    </Touchable>
  );
}
