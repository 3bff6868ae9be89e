import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';

let groupInUse: View | null = null;

/** Stands around the field that is written in, if any does. */
export const getInputGroupInUse = () => groupInUse;

/** Fields, and below them what has to be read with an amount, such as its fee: a list brings all above the keyboard. */
export function InputGroup({ children }: { children: ReactNode }) {
  const group = useRef<View>(null);
  // A field that goes while it is written in tells nobody that it has lost the focus.
  useEffect(() => {
    const { current } = group;
    return () => {
      if (groupInUse === current) groupInUse = null;
    };
  }, []);
  return (
    <View
      ref={group}
      onFocus={() => {
        groupInUse = group.current;
      }}
      onBlur={() => {
        groupInUse = null;
      }}
    >
      {children}
    </View>
  );
}
