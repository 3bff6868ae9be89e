import type { ReactElement } from 'react';
import { List } from '../../sportsbook/lists/List';
import type { Space } from '../../sportsbook/styles/styleProps';
import { BUTTON_SIZE, RadioButton, type RadioItem } from './RadioButton';

interface RadioButtonGroupProps<Item extends RadioItem> {
  radioButtonData: readonly Item[];
  onInteraction: (id: Item['id'], value: Item['value'] | undefined) => void;
  /** Draws an item in place of its label. */
  render?: (item: Item, index: number) => ReactElement | null;
  checkedId?: Item['id'];
  horizontal?: boolean;
  paddingTop?: Space;
  bordered?: boolean;
  /** For long lists: rows use their views again. */
  useFlashList?: boolean;
}

/** Choices of which one can be checked. */
export function RadioButtonGroup<Item extends RadioItem>({
  radioButtonData,
  onInteraction,
  render,
  checkedId,
  horizontal = false,
  paddingTop = 'base',
  bordered = false,
  useFlashList = false,
}: RadioButtonGroupProps<Item>) {
  return (
    <List
      fill
      items={radioButtonData}
      horizontal={horizontal}
      paddingTop={paddingTop}
      useFlashList={useFlashList}
      estimatedItemSize={BUTTON_SIZE * radioButtonData.length}
      keyExtractor={({ id }, index) => `${id}-${index}`}
      itemRenderer={(item, index) => (
        <RadioButton<Item['id'], Item['value']>
          {...item}
          render={render?.(item, index)}
          isChecked={item.id === checkedId}
          bordered={bordered}
          onInteraction={onInteraction}
        />
      )}
    />
  );
}
