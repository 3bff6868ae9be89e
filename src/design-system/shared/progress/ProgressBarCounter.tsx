/*
 * Places its bubble by its own measured width: the right edge sticks out of the fill by half of
 * it, which puts the middle on the fill's end.
 */
import { type ReactNode, useState } from 'react';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Column } from '../../sportsbook/layout/Column';

const ASSUMED_WIDTH = 12;

/** A bubble whose middle sits on the end of the fill that it stands in. */
export function ProgressBarCounter({ children }: { children: ReactNode }) {
  // Before the first layout the offset is -12 / 2 = -6; a measured width of 30 makes it -15.
  const [width, setWidth] = useState(ASSUMED_WIDTH);
  const { borderSize, size } = useStyleTheme().other.progressBarCounter;
  return (
    <Column
      absolute
      zIndex={2}
      top={-7}
      right={-width / 2}
      minWidth={25}
      height={size}
      paddingX="smaller"
      alignChildren="center"
      contentPosition="center"
      backgroundColor="plain"
      borderColor="interactive"
      borderWidth={borderSize}
      borderRadius={size}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {children}
    </Column>
  );
}
