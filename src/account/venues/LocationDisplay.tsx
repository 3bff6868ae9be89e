/*
 * Prints one venue as text with a line for each corner; without a polygon only its heading is
 * left.
 */
import { Column, Text } from '#/design-system/sportsbook';
import type { RetailVenue } from './venueTypes';

export const LocationDisplay = ({ name, address, polygon }: RetailVenue) => (
  <Column paddingY="siblingSpace">
    <Text>{`Name: ${name}`}</Text>
    <Text>{`Address: ${address}`}</Text>
    <Text>Polygon:</Text>
    {polygon?.map(({ latitude, longitude }, index) => (
      <Text key={index} fontVariation="numeric">{`${latitude}, ${longitude}`}</Text>
    ))}
  </Column>
);
