import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerImage } from '#/content-components/players/PlayerImage';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { IMAGE_BOX_SIZE } from '../../model/cards/cardSizes';

interface PicturedChoiceProps {
  /** Of a team or player, or a sign of what the choice means. */
  picture?: string | ReactElement;
  /** The choice's box, which leaves room for the picture. */
  children: ReactNode;
}

const Sign = ({ children }: { children: ReactNode }) => (
  <Circle size={IMAGE_BOX_SIZE} borderWidth={1} borderColor="internal" backgroundColor="content">
    {children}
  </Circle>
);

/** A choice with the picture of who or what it is about on its upper edge. */
export const PicturedChoice = ({ picture, children }: PicturedChoiceProps) => (
  <Column fill>
    {children}
    <View style={styles.picture}>
      {typeof picture === 'string' || !picture ? (
        <PlayerImage playerImageUrl={picture || undefined} size={IMAGE_BOX_SIZE} />
      ) : (
        <Sign>{picture}</Sign>
      )}
    </View>
  </Column>
);

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, alignSelf: 'center', pointerEvents: 'none' },
});
