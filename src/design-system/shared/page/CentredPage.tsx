import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Column } from '../../sportsbook/layout/Column';
import { ScrollView } from '../../sportsbook/lists/ScrollView';
import type { BoxStyleProps } from '../../sportsbook/styles/styleProps';

interface CentredPageProps extends BoxStyleProps {
  children: ReactNode;
}

/** What a page says in place of its content, in the middle of its room. Where the betslip leaves little, it scrolls. */
export const CentredPage = ({ children, ...box }: CentredPageProps) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <Column
      grow
      alignChildren="center"
      contentPosition="center"
      paddingX="screenEdge"
      backgroundColor="screen"
      {...box}
    >
      {children}
    </Column>
  </ScrollView>
);

const styles = StyleSheet.create({ page: { flex: 1 }, content: { flexGrow: 1 } });
