/*
 * Asks whether the customer is in the region where they were located, and lets them pick another
 * from a list that unfolds on demand. Both answers go through `playIn`, which remembers the
 * region, closes the question and changes the app's region. Closing by the header's button calls
 * `onClose` alone, so no answer is stored.
 */
import { useContext, useState } from 'react';
import LocalisedString from '#/config/copy/LocalisedString';
import { RegionContext, type RegionConfirmation } from '#/config/session/RegionContext';
import { SportsbookThemeMode } from '#/config/theme/sportsbook';
import { useSportsbookTheme } from '#/config/theme/sportsbook/useSportsbookTheme';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { Button, Column, Heading, Text } from '#/design-system/sportsbook';
import { getOpenPage } from '#/navigation/routes/openPage';
import { keepChosenRegion } from '../cachedRegion';
import { RegionListComponent } from '../selector/RegionListComponent';

/** The customer says where they are. Until they have, every start asks again. */
export function ConfirmRegionComponent({
  gpsRegion,
  liveRegions,
  onClose,
  logToConsole,
}: Omit<RegionConfirmation, 'isVisible'>) {
  const { setAppRegion } = useContext(RegionContext);
  // The region list takes the theme by name, so the theme's type is reduced to dark or light where
  // it is used.
  const isDark = useSportsbookTheme().theme.type === SportsbookThemeMode.DARK;
  // Switches three things together: the label of the second button, the explanation and the list
  // itself.
  const [areStatesShown, setAreStatesShown] = useState(false);
  // Values for the placeholders of the texts. If the located region is not among the live ones,
  // its code also serves as the full name.
  const names = {
    regionShort: gpsRegion,
    regionFull: liveRegions.find(({ region }) => region === gpsRegion)?.regionName ?? gpsRegion,
  };

  // `gpsRegion` is kept beside the answer, whichever it is. Confirming NJ stores NJ for both;
  // choosing NY while located in NJ stores NY with NJ as the place it corrects, so the same
  // location need not overrule the answer later.
  function playIn(region: string) {
    keepChosenRegion({ region, gpsRegion, logToConsole });
    onClose();
    // The open page is read at the press, not at render, so it is the one the customer is on when
    // they answer.
    setAppRegion(region, getOpenPage());
  }

  return (
    <Column backgroundColor="content" borderRadius="default" overflow="hidden" maxHeight="85%">
      <ModalHeader title={LocalisedString('regionSelector.confirmRegion.title')} closeButtonAction={onClose} />
      <Column padding="screenEdge" gap="base">
        <Heading>{LocalisedString('regionSelector.confirmRegion.header', names)}</Heading>
        <Text>{LocalisedString('regionSelector.confirmRegion.message')}</Text>
        <Button
          fill
          marginLeft={0}
          marginRight={0}
          text={LocalisedString('regionSelector.confirmRegion.yes', names)}
          onInteraction={() => playIn(gpsRegion)}
        />
        <Text fontVariation="bold">{LocalisedString('regionSelector.confirmRegion.no', names)}</Text>
        <Button
          fill
          marginLeft={0}
          marginRight={0}
          type="secondary"
          text={LocalisedString(`regionSelector.confirmRegion.${areStatesShown ? 'hideAllStates' : 'showAllStates'}`)}
          onInteraction={() => setAreStatesShown(!areStatesShown)}
        />
        {areStatesShown && (
          <Column>
            <Text fontVariation="bold">{LocalisedString('regionSelector.confirmRegion.infoTitle')}</Text>
            <Text>{LocalisedString('regionSelector.confirmRegion.infoMessage')}</Text>
          </Column>
        )}
      </Column>
      {areStatesShown && (
        <RegionListComponent liveRegions={liveRegions} theme={isDark ? 'dark' : 'light'} onRegionSelected={playIn} />
      )}
    </Column>
  );
}
