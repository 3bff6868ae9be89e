/*
 * Offers a form for making venues by hand and lists the venues that the retail location context
 * holds. Corners gather one at a time in local state; adding the venue puts it at the front of the
 * shared list and also into a list kept here. That second list lets the switch take the
 * development venues out and later bring the added ones back. All of this lives in React state
 * only.
 */
import { useState } from 'react';
import { ModalFrame } from '#/design-system/sheets/modal/ModalFrame';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { Button, Column, Row, RowDivider, ScrollView, Switch, Text, TextInput } from '#/design-system/sportsbook';
import { alertWindow } from '#/shell/alertWindow';
import type { Position } from '#/shell/device/positionService';
import { LocationDisplay } from './LocationDisplay';
import { useRetailLocationContext } from './RetailLocationContext';
import { testLocations } from './testLocations';
import { LocationTypes, type RetailVenue } from './venueTypes';

interface DebugMenuProps {
  isVisible: boolean;
  onClose: () => void;
}

/**
 * Coordinates stay text while they are typed and are parsed on each render.
 */
const emptyForm = { name: '', address: '', latitude: '', longitude: '' };
const fields = [
  ['name', 'Name'],
  ['address', 'Address'],
  ['latitude', 'Latitude of a corner'],
  ['longitude', 'Longitude of a corner'],
] as const;
/** Fewer corners hold nothing. */
const LEAST_CORNERS = 3;

/**
 * The first corner doubles as the address point from which distances are measured. The type DEV is
 * what the switch filters by. Ids run from 100 to 109 and may repeat, so the list below adds the
 * index to its keys.
 */
const createVenue = (name: string, address: string, polygon: readonly Position[]): RetailVenue => ({
  id: 100 + Math.floor(Math.random() * 10),
  name,
  abbreviation: null,
  launchDate: null,
  address,
  addressCoordinates: polygon[0],
  polygon,
  type: LocationTypes.DEV,
});

/** Lets developers put a venue where they are. */
export function DebugMenu({ isVisible, onClose }: DebugMenuProps) {
  const { top } = useSafeInsets();
  // The default covers the time before the venues have loaded.
  const { retailLocations = [], setRetailLocations } = useRetailLocationContext();
  const [hasTestVenues, setHasTestVenues] = useState(true);
  // Kept while the switch is off, when these venues are gone from the shared list.
  const [addedVenues, setAddedVenues] = useState<readonly RetailVenue[]>([]);
  const [form, setForm] = useState(emptyForm);
  const [polygon, setPolygon] = useState<readonly Position[]>([]);

  // An empty or non-numeric field parses to NaN; isCorner is then false and the button for adding
  // a corner is disabled.
  const corner = { latitude: Number.parseFloat(form.latitude), longitude: Number.parseFloat(form.longitude) };
  const isCorner = Number.isFinite(corner.latitude) && Number.isFinite(corner.longitude);

  // Off drops the venues of type DEV from the shared list, the added ones included. On appends the
  // test venues and the added ones behind the rest, which matters where outlines overlap:
  // detection takes the first match.
  function toggleTestVenues(isOn: boolean) {
    setHasTestVenues(isOn);
    setRetailLocations(
      isOn
        ? [...retailLocations, ...testLocations, ...addedVenues]
        : retailLocations.filter(({ type }) => type !== LocationTypes.DEV),
    );
  }
  // Name and address stay in the form, so the next corner can be typed straight away.
  function addCorner() {
    setPolygon([...polygon, corner]);
    setForm({ ...form, latitude: '', longitude: '' });
  }
  // The button allows this only with a name and at least three corners, so the polygon has a first
  // corner to use. Placed in front, the new venue wins over older ones that cover the same spot.
  function addVenue() {
    const venue = createVenue(form.name, form.address, polygon);
    setRetailLocations([venue, ...retailLocations]);
    setAddedVenues([...addedVenues, venue]);
    alertWindow('Location Added', `You added ${venue.name} to the development locations.`, [
      { text: 'Dismiss', style: 'cancel' },
    ]);
    // Clears the form for the next venue. The one just added keeps its corners, because setPolygon
    // brings in a new array and leaves the old one alone.
    setForm(emptyForm);
    setPolygon([]);
  }

  return (
    <ModalFrame isOpen={isVisible} onBack={onClose}>
      <Column fill backgroundColor="screen" paddingTop={top}>
        <ScrollView>
          <Column padding="screenEdge" gap="siblingSpace">
            <Text fontSize="title" fontVariation="bold">
              Test venues
            </Text>
            <Text>Enter the corners of a venue one after the other, then add it. It stays until the app restarts.</Text>
            <Row alignChildren="center" contentDistribution="space-between">
              <Text>Development venues</Text>
              <Switch
                accessibilityLabel="Development venues"
                checked={hasTestVenues}
                onValueChange={toggleTestVenues}
              />
            </Row>
            {fields.map(([name, label]) => (
              <TextInput
                key={name}
                accessibilityLabel={label}
                placeholder={label}
                value={form[name]}
                onChangeText={(text) => setForm({ ...form, [name]: text })}
                backgroundColor="content"
                padding="small"
              />
            ))}
            <Text>{`Corners: ${polygon.length}`}</Text>
            <Row>
              <Button
                containerFill
                fill
                type="secondary"
                text="Add corner"
                disabled={!isCorner}
                onInteraction={addCorner}
              />
              <Button
                containerFill
                fill
                text="Add venue"
                disabled={!form.name || polygon.length < LEAST_CORNERS}
                onInteraction={addVenue}
              />
            </Row>
            <Button type="naked" text="Close" onInteraction={onClose} />
            <RowDivider fullWidth />
            {retailLocations.map((venue, index) => (
              <LocationDisplay key={`${venue.id}-${index}`} {...venue} />
            ))}
          </Column>
        </ScrollView>
      </Column>
    </ModalFrame>
  );
}
