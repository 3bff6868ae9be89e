import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Row } from '#/design-system/sportsbook/layout/Row';

const content = { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 6 } as const;

interface PillStripProps {
  accessibilityRole?: 'tablist';
  testID?: string;
  children: ReactNode;
}

/** Pills side by side. On a narrow phone, or with large text, they may be wider than the screen: then they scroll. */
export const PillStrip = ({ children, ...props }: PillStripProps) => (
  <Row backgroundColor="scoreboardBackground" {...props}>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={content}>
      {children}
    </ScrollView>
  </Row>
);
