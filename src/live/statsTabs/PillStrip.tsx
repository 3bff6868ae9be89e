import { type ReactNode, useState } from 'react';
import { GradientWrapperX } from '#/content-components/frames/GradientWrapperX';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';

const content = { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 6 } as const;

interface PillStripProps {
  accessibilityRole?: 'tablist';
  testID?: string;
  children: ReactNode;
}

/**
 * Pills side by side. On a narrow phone, or with large text, they may be wider than the screen: then they scroll, and
 * fade out at its edges.
 */
export function PillStrip({ children, ...props }: PillStripProps) {
  const [width, setWidth] = useState(0);
  const [pillsWidth, setPillsWidth] = useState(0);
  const fits = pillsWidth <= width;
  return (
    <Row backgroundColor="scoreboardBackground" {...props}>
      <GradientWrapperX
        gradientColors="transparentToScoreboard"
        gradientEdgeWidth={12}
        disableLeft={fits}
        disableRight={fits}
      >
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={content}
          onLayout={({ nativeEvent }) => setWidth(Math.ceil(nativeEvent.layout.width))}
          onContentSizeChange={(newWidth) => setPillsWidth(Math.floor(newWidth))}
        >
          {children}
        </ScrollView>
      </GradientWrapperX>
    </Row>
  );
}
