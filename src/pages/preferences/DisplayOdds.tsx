/*
 * Lets the customer choose between American and decimal prices. The present format is read from
 * the session in the store, so the component has no state of its own: a choice is dispatched, and
 * the new session value then redraws the marked button and the help text. The same choice is also
 * written to storage.
 */
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { StorageKey } from '#/config/storage/storageKeys';
import { RadioButtonGroup } from '#/design-system/shared/selection/RadioButtonGroup';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { OddsDisplayType } from '#/store/maths/displayOdds';
import { setCurrentOddsDisplayType } from '#/store/session/sessionActions';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { PreferenceTitle } from './PreferenceTitle';

/**
 * `name` and `example` are the last parts of translation keys, not texts: the first entry gives
 * `preferences.displayOdds.americanOdds`. `as const` keeps them as literal types, and the order
 * here is the order on screen.
 */
const formats = [
  { id: OddsDisplayType.AMERICAN, name: 'americanOdds', example: 'americanExample' },
  { id: OddsDisplayType.DECIMAL, name: 'decimalOdds', example: 'decimalExample' },
] as const;

/** How prices are written, all over the app. */
export function DisplayOdds() {
  const { storage } = useDependencies();
  const dispatch = useStoreDispatch();
  const current = useStateSelector(({ session }) => session.currentOddsDisplayType);
  function choose(type: OddsDisplayType) {
    dispatch(setCurrentOddsDisplayType(type));
    // The store alone would hold the choice without this line. The value is not read back here, as
    // the screen goes by the session.
    storage.setItem(StorageKey.DISPLAY_ODDS_PREFERENCE, type);
  }
  // The help text is `row2` for decimal and `row1` for any other value, so a format added to
  // `formats` needs a case of its own there.
  return (
    <Column paddingX="screenEdge" paddingY="base" backgroundColor="content">
      <PreferenceTitle>{QVLocalisedString('preferences.displayOdds.title')}</PreferenceTitle>
      <RadioButtonGroup
        radioButtonData={formats.map(({ id, name, example }) => ({
          id,
          label: QVLocalisedString(`preferences.displayOdds.${name}`),
          value: QVLocalisedString(`preferences.displayOdds.${example}`),
        }))}
        checkedId={current}
        paddingTop={0}
        onInteraction={choose}
        render={({ label, value }) => (
          <Row fill minHeight={44} alignChildren="center" contentDistribution="space-between">
            <Text>{label}</Text>
            <Text color="subCopy">{value}</Text>
          </Row>
        )}
      />
      <Text fontSize="smallcopy" color="subCopy">
        {QVLocalisedString(
          `preferences.oddsFormatInfoHelpModal.${current === OddsDisplayType.DECIMAL ? 'row2' : 'row1'}`,
        )}
      </Text>
    </Column>
  );
}
