/*
 * Draws a heading with its markets right below it while it is open. Section takes its first state
 * from the screen context, or from isCollapsedByDefault if nothing is stored, and writes each
 * toggle back there. Markets is mounted only while the section is open, so the hook for its items
 * does not run for a closed one.
 */
import { useState } from 'react';
import { CollapsibleHeader } from '#/content-components/headers/CollapsibleHeader';
import { Box } from '#/design-system/talvora';
import type { LayoutIcon } from '#/markets/odds/layoutIcons';
import { useDduiScreenContext } from '../../screenState/DduiScreenContext';
import type { DataDrivenUiItem } from '../../screenState/screenStateTypes';
import type { ListPlace } from '../componentEntry';
import { marketLayoutEntry } from '../markets/marketLayoutEntry';
import { useMarketsOfItems } from '../markets/useMarketsOfItems';
import { toIcons } from '../pageIcons';
import { type ComponentTable, getKey, renderComponent } from '../renderComponent';

/** What such a section can hold. */
const collapsibleChildrenRenderMap: ComponentTable = { MarketLayout: marketLayoutEntry };

interface SingleCollapsibleItem {
  id: string;
  title: string;
  icons: readonly LayoutIcon[];
  isCollapsedByDefault: boolean;
  content: readonly DataDrivenUiItem[];
}
type Props = SingleCollapsibleItem & ListPlace;

function Markets({ id, content, ...place }: Pick<Props, 'id' | 'content'> & ListPlace) {
  // The name joins section and page, such as SECTION-a-home, which keeps sections with the same id
  // on different pages apart.
  useMarketsOfItems(`SECTION-${id}-${place.dataDrivenUiKey}`, content);
  return content.map((item, index) => renderComponent(item, collapsibleChildrenRenderMap, place, getKey(item, index)));
}

function Section({ id, title, icons, isCollapsedByDefault, content, ...place }: Props) {
  const { getSingleCollapsibleData, updateSingleCollapsibleData } = useDduiScreenContext();
  // The initializer runs only on mount, so a section with another id needs a new mount to read its
  // own state. As ?? lets a stored false through, a section that was opened stays open even if it
  // is collapsed by default.
  const [isCollapsed, setIsCollapsed] = useState(
    () => getSingleCollapsibleData(id)?.isCollapsed ?? isCollapsedByDefault,
  );
  // Both writes are needed: the local state redraws this section now, and the context is what the
  // next mount reads.
  function toggle() {
    setIsCollapsed(!isCollapsed);
    updateSingleCollapsibleData(id, { isCollapsed: !isCollapsed });
  }
  return (
    <>
      <Box borderBottomWidth="borderWidthDefault" borderColor="borderSubtle">
        <CollapsibleHeader title={title} icons={toIcons(icons)} isOpen={!isCollapsed} onPress={toggle} />
      </Box>
      {!isCollapsed && <Markets id={id} content={content} {...place} />}
    </>
  );
}

/** A section in one piece: its content is no part of the list. It stays as the customer has left it. */
export const SingleCollapsibleComponent = (props: Props) => (
  // A list that recycles its rows draws the next section here.
  <Section key={props.id} {...props} />
);
