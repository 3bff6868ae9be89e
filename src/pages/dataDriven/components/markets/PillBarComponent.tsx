import { Pill } from '#/content-components/pills/Pill';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { Box } from '#/design-system/talvora';
import { useDduiScreenContext } from '../../screenState/DduiScreenContext';
import type { PillRecord } from '../../screenState/screenStateTypes';
import type { ListPlace } from '../componentEntry';

/** Filters what follows it in the list. */
export function PillBarComponent({ items, index }: { items: readonly PillRecord[] } & ListPlace) {
  const { state, dispatch } = useDduiScreenContext();
  const { pillBarData } = state;
  const pills = pillBarData?.pills ?? items;
  const selectedPillId = pillBarData?.selectedPillId ?? items[0]?.id;
  if (pills.length === 0) return null;
  return (
    <Box width="100%" bg="backgroundSurface" py="space2" testID="pill-bar">
      <ScrollList
        // A list that recycles its rows draws the pills of the next tab here: they begin with the first.
        key={pills.map(({ id }) => id).join()}
        data={pills}
        showsShadow
        dataRenderer={({ id, label }, position) => (
          <Box key={id} ml={position === 0 ? 'space4' : 'space2'} mr={position === pills.length - 1 ? 'space4' : 0}>
            <Pill
              label={label}
              isActive={id === selectedPillId}
              onPress={() =>
                dispatch({ type: 'pillBarClickAction', payload: { selectedPillId: id, pillBarIndex: index } })
              }
            />
          </Box>
        )}
      />
    </Box>
  );
}
