import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Column } from '../../sportsbook/layout/Column';
import { Measure } from '../../sportsbook/layout/Measure';
import { ScrollView } from '../../sportsbook/lists/ScrollView';
import type { BoxStyleProps } from '../../sportsbook/styles/styleProps';

interface CentredPageProps extends BoxStyleProps {
  /** Goes where it would push words and buttons out of sight: the betslip may leave the page little room. */
  picture?: ReactNode;
  children: ReactNode;
}

/** What a page says in place of its content, in the middle of its room. */
export function CentredPage({ picture, children, ...box }: CentredPageProps) {
  const [room, setRoom] = useState(Infinity);
  const [wholeHeight, setWholeHeight] = useState(0);
  const hasPicture = wholeHeight <= room;
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
    >
      <Column grow contentPosition="center" paddingX="screenEdge" backgroundColor="screen" {...box}>
        <Measure onLayout={({ height }) => hasPicture && setWholeHeight(height)}>
          <Column alignChildren="center">
            {hasPicture && picture}
            {children}
          </Column>
        </Measure>
      </Column>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { flexGrow: 1 } });
