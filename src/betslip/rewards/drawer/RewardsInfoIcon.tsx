import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { InformationButton } from '#/design-system/sportsbook/buttons/InformationButton';

/** Analytics have always known what it opens as one of the preferences' sheets. */
const details = { module: 'preferences', eventLabel: 'odds_format', eventCategory: 'preferences' };

/** Leads to how a kind of reward works. */
export function RewardsInfoIcon({ heading, onInteraction }: { heading: string; onInteraction: () => void }) {
  const { analytics } = useDependencies();
  function open() {
    onInteraction();
    analytics.log(EventNames.INFO_ICON_CLICKED, { ...details, eventAction: 'info_icon_clicked' });
    analytics.log(EventNames.PREFERENCES_MODAL_VIEWED, { ...details, eventAction: 'preferences_modal_viewed' });
  }
  const label = `${QVLocalisedString('accessibility.information')}, ${heading}`;
  return <InformationButton accessibilityLabel={label} onInteraction={open} />;
}
