import { FlashList } from '@shopify/flash-list';
import { FlatList } from 'react-native';
import { ListCell } from './ListCell';
import { usePlatformListProps, type ListProps } from './listProps';

/** Draws only the rows near the visible part. */
export function List<Item>(props: ListProps<Item>) {
  const platformProps = usePlatformListProps(props);
  if (!props.useFlashList) return <FlatList {...platformProps} ref={props.listRef} />;
  const { getItemLayout: _getItemLayout, initialNumToRender: _initialNumToRender, ...flashListProps } = platformProps;
  return <FlashList {...flashListProps} CellRendererComponent={ListCell} ref={props.listRef as never} />;
}
