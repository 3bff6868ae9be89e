import type { ReactElement } from 'react';
import { List } from '../../sportsbook/lists/List';
import type { Space } from '../../sportsbook/styles/styleProps';
import { BUTTON_SIZE, RadioButton, type RadioId, type RadioItem } from './RadioButton';

interface RadioButtonGroupProps<Id extends RadioId, Item extends RadioItem<Id>> {
  radioButtonData: readonly Item[];
  onInteraction: (id: Id, value: Item['value'] | undefined) => void;
  /** Draws an item in place of its label. */
  render?: (item: Item, index: number) => ReactElement | null;
  checkedId?: Id;
  horizontal?: boolean;
  paddingTop?: Space;
  bordered?: boolean;
  /** For long lists: rows use their views again. */
  useFlashList?: boolean;
}

/** Choices of which one can be checked. */
export function RadioButtonGroup<Id extends RadioId, Item extends RadioItem<Id>>({
  radioButtonData,
  onInteraction,
  render,
  checkedId,
  horizontal = false,
  paddingTop = 'base',
  bordered = false,
  useFlashList = false,
}: RadioButtonGroupProps<Id, Item>) {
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
        <RadioButton<Id, Item['value']>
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
