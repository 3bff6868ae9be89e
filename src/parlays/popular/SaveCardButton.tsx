import { use } from 'react';
import type { BetLeg } from '#/betslip/model/betslipTypes';
import { useSaveSelections } from '#/betslip/saving/useSaveSelections';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { ParlaysModule } from './parlaysModule';

/** Keeps the bet of a card for later. */
export function SaveCardButton({ runners }: { runners: readonly BetLeg[] }) {
  const { isSaved, toggle } = useSaveSelections(runners, use(ParlaysModule));
  return (
    <Touchable
      width={44}
      height="100%"
      alignChildren="center"
      contentPosition="center"
      hitSlop={5}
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
