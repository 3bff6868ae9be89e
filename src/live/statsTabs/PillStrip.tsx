import { type ReactNode, useState } from 'react';
import { GradientWrapperX } from '#/content-components/frames/GradientWrapperX';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';

interface PillStripProps {
  /** From the edge of the screen to the first pill; each has 4 around it. */
  inset?: number;
  paddingY?: 'smaller';
  accessibilityRole?: 'tablist';
  testID?: string;
  children: ReactNode;
}

/**
 * Pills side by side. On a narrow phone, or with large text, they may be wider than the screen: then they scroll, and
 * fade out at its edges.
 */
export function PillStrip({ inset = 6, children, ...props }: PillStripProps) {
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
          contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', paddingHorizontal: inset }}
          onLayout={({ nativeEvent }) => setWidth(Math.ceil(nativeEvent.layout.width))}
          onContentSizeChange={(newWidth) => setPillsWidth(Math.floor(newWidth))}
        >
          {children}
        </ScrollView>
      </GradientWrapperX>
    </Row>
  );
}
