/*
 * Shows a switch for the casino button, or nothing unless the app is native, the site has the
 * casino cross-sell and the experiment's value is one of the known features. The hub context owns
 * the state of the button; a press logs the event and then has the context flip it.
 */
import { EventNames } from '#/analytics';
import { useVantroHubContext } from '#/casino/quickGames/useVantroHubContext';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { VantroHubFeatures } from '#/config/flags/variants';
import { isNative } from '#/config/platform/platformChecks';
import { hasCasinoCrossSell } from '#/config/staticConfig/siteDataSelectors';
import { Switch } from '#/design-system/sportsbook/inputs/Switch';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { PreferenceTitle } from './PreferenceTitle';

/**
 * Typed as `unknown` so that `includes` accepts the flag's value whatever its type.
 */
const features: readonly unknown[] = Object.values(VantroHubFeatures);

/** Whether the casino's quick games have their button over the home page, where there is one. */
export function FloatingButtonToggle() {
  const { analytics } = useDependencies();
  const experiment = useFeatureFlag(Multivariant.DRUMO_VANTRO_HUB_FLOATING_BUTTON);
  const hasCasino = useStateSelector(hasCasinoCrossSell);
  const { showButton, toggleButton } = useVantroHubContext();
  // Has to stay below the hooks: React needs the same hooks in the same order on each render, and
  // an earlier return would skip some.
  if (!isNative || !hasCasino || !experiment || !features.includes(experiment.value)) return null;

  // `isOn` is the state after the press and only picks the event; `toggleButton` gets no argument.
  function handleToggle(isOn: boolean) {
    const event = isOn ? EventNames.CASINO_VANTRO_TOGGLED_ON : EventNames.CASINO_VANTRO_TOGGLED_OFF;
    analytics.log(event, { module: 'preferences' });
    toggleButton();
  }
  const message = QVLocalisedString('preferences.casino.toggleMessage', { vantroHubFeature: 'Casino Vantro' });
  return (
    <Column paddingX="screenEdge" paddingY="base" gap="siblingSpace" backgroundColor="content">
      <PreferenceTitle>{QVLocalisedString('preferences.casino.title')}</PreferenceTitle>
      <Row minHeight={44} alignChildren="center" contentDistribution="space-between" gap="base">
        <Column fill>
          <Text>{message}</Text>
        </Column>
        <Switch checked={showButton} onValueChange={handleToggle} accessibilityLabel={message} />
      </Row>
    </Column>
  );
}
