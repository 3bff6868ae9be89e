import { QuickLink } from '../../sportsbook/links/QuickLink';
import type { QuickLinkRecord } from '../../sportsbook/links/quickLinkRecord';
import { hoverPropsOf, type OptionProps } from './optionProps';
import { OptionRow } from './OptionRow';

/** An option of a list on a web page that leads to another one. */
export function QuickLinkOption({ link, ...props }: OptionProps & { link?: QuickLinkRecord | null }) {
  const { button, onSelect } = props;
  return (
    <QuickLink fill quickLink={link} onInteraction={onSelect && (() => onSelect(button))} {...hoverPropsOf(props)}>
      <OptionRow {...props} />
    </QuickLink>
  );
}
