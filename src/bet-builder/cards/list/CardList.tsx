import { KeyboardAvoidingList } from '#/design-system/sportsbook/lists/KeyboardAvoidingList';
import type { ListProps } from '#/design-system/sportsbook/lists/listProps';

/** A game's cards, one below the other. */
export const CardList = <Item extends { id: string }>(props: Pick<ListProps<Item>, 'items' | 'itemRenderer'>) => (
  <KeyboardAvoidingList
    keyExtractor={({ id }) => id}
    keyboardDismissMode="on-drag"
    // Cards are high, and some have dozens of choices: few fill the screen, and each one takes its time.
    nativeInitialNumToRender={3}
    maxToRenderPerBatch={1}
    {...props}
  />
);
