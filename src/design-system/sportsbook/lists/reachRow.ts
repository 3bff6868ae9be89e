import type { FlatList } from 'react-native';

interface UnreachedRow {
  index: number;
  averageItemLength: number;
}

/** Nobody knows yet where a row lies that isn't drawn: the list goes about there, draws it, and then goes to it. */
export function reachRow(list: FlatList | null, { index, averageItemLength }: UnreachedRow) {
  list?.scrollToOffset({ offset: index * averageItemLength, animated: false });
  setTimeout(() => {
    if (list && index < (list.props.data?.length ?? 0)) list.scrollToIndex({ index });
  }, 100);
}
