import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** The games of each competition stand again where the customer left them. */
export function useCompetitionScrollMemo(competitionId: string) {
  const list = useRef<ScrollView>(null);
  const offsets = useRef<Record<string, number>>({});
  useEffect(() => list.current?.scrollTo({ x: offsets.current[competitionId] ?? 0 }), [competitionId]);
  return {
    list,
    handleOnScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offsets.current[competitionId] = nativeEvent.contentOffset.x;
    },
  };
}
