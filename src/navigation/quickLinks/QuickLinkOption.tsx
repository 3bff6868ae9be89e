import { hoverPropsOf, type OptionProps } from '#/design-system/sheets/actionSheet/optionProps';
import { OptionRow } from '#/design-system/sheets/actionSheet/OptionRow';
import { QuickLink } from './QuickLink';
import type { QuickLinkRecord } from './quickLinkRecord';

/** An option of a list on a web page that leads to another one. */
export function QuickLinkOption({ link, ...props }: OptionProps & { link?: QuickLinkRecord | null }) {
  const { button, onSelect } = props;
  return (
    <QuickLink fill quickLink={link} onInteraction={onSelect && (() => onSelect(button))} {...hoverPropsOf(props)}>
      <OptionRow {...props} />
    </QuickLink>
  );
}
