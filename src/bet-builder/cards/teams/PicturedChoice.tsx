import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerImage } from '#/content-components/players/PlayerImage';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { IMAGE_BOX_SIZE } from '../../model/cards/cardSizes';

interface PicturedChoiceProps {
  /** Of a team or player. */
  picture?: string;
  /** The choice's box, which leaves room for the picture. */
  children: ReactNode;
}

/** A choice with the picture of who it is about on its upper edge. */
export const PicturedChoice = ({ picture, children }: PicturedChoiceProps) => (
  <Column fill>
    {children}
    <View style={styles.picture}>
      <PlayerImage playerImageUrl={picture} size={IMAGE_BOX_SIZE} />
    </View>
  </Column>
);

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, alignSelf: 'center', pointerEvents: 'none' },
});
