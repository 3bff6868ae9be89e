import { createContext, type ReactNode, useContext, useState } from 'react';
import { View } from 'react-native';

const Cover = createContext(0);
const SetCover = createContext<(height: number) => void>(() => undefined);

/** Around the tabs: how much the quick-action panel covers of their screens. None of them is drawn anew for it. */
export function PanelCoverProvider({ children }: { children: ReactNode }) {
  const [cover, setCover] = useState(0);
  return (
    <SetCover value={setCover}>
      <Cover value={cover}>{children}</Cover>
    </SetCover>
  );
}

export const useSetPanelCover = () => useContext(SetCover);

/** Keeps a screen clear of the panel. */
export function ClearOfPanel({ children }: { children: ReactNode }) {
  return <View style={{ flex: 1, paddingBottom: useContext(Cover) }}>{children}</View>;
}
