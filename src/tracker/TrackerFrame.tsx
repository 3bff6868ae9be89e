import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useConfigContext } from './data/ConfigProvider';
import { BOTTOM_PADDING, DATAVIZ_CONTENT_MAX_WIDTH, HORIZONTAL_PADDING, TOP_PADDING } from './model/looks';

interface TrackerFrameProps {
  /** Field or court, and the strip of words below it. */
  children: ReactNode;
  /** Of what stands on the ground. */
  maxWidth?: number;
  /** Over all of it. */
  overlay?: ReactNode;
}

/** The ground that field and court stand on. */
export const TrackerFrame = ({ children, maxWidth = DATAVIZ_CONTENT_MAX_WIDTH, overlay }: TrackerFrameProps) => (
  <View style={[styles.frame, { backgroundColor: useConfigContext().backgroundColor }]}>
    <View style={{ width: '100%', maxWidth }}>{children}</View>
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
});
