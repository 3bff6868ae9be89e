import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useConfigContext } from './data/ConfigProvider';
import { BOTTOM_PADDING, DATAVIZ_CONTENT_MAX_WIDTH, HORIZONTAL_PADDING, TOP_PADDING } from './model/looks';

interface TrackerFrameProps {
  /** Field or court, and the strip of words below it. */
  children: ReactNode;
  /** Over all of it. */
  overlay?: ReactNode;
}

/** The ground that field and court stand on. */
export const TrackerFrame = ({ children, overlay }: TrackerFrameProps) => (
  <View style={[styles.frame, { backgroundColor: useConfigContext().backgroundColor }]}>
    <View style={styles.content}>{children}</View>
    {overlay}
  </View>
);

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: HORIZONTAL_PADDING,
    paddingTop: TOP_PADDING,
    paddingBottom: BOTTOM_PADDING,
  },
  content: { width: '100%', maxWidth: DATAVIZ_CONTENT_MAX_WIDTH },
});
