/**
 * The public surface of the mobile web page's kit: the phone's components under the same names, drawn as a page. Mobile
 * web shows the phone's own screens so far: this is for those that only the web site will have.
 */
export { useTheme } from '../talvora/TalvoraProvider';
export { useUncontrolled } from '../talvora/useUncontrolled';
export { useBreakpoint } from './breakpoints/useBreakpoint';
export { TalvoraProvider } from './TalvoraProvider';

export { Box } from './layout/Box';
export { Card, CardContent, Grid, Image, LayoutGrid } from './layout/containers';
export { Flex } from './layout/Flex';
export { Scrollable } from './layout/Scrollable';
export { Stack } from './layout/Stack';
export { Text } from './text/Text';
export { BodyText, ButtonText, HeaderText, JumboText, LabelText, MetaDataText } from './text/texts';

export { Button } from './buttons/Button';
export { ButtonPrimitive } from './buttons/ButtonPrimitive';
export { Loader } from './buttons/Loader';
export { ToggleButtonPrimitive } from './buttons/ToggleButtonPrimitive';
export { Checkbox } from './inputs/Checkbox';
export { DatePicker } from './inputs/DatePicker';
export { RadioButton } from './inputs/RadioButton';
export { SelectField } from './inputs/SelectField';
export { Switch } from './inputs/Switch';
export { TextField } from './inputs/TextField';

export { Avatar } from './display/Avatar';
export { Collapse } from './display/Collapse';
export { FixedBanner } from './messages/FixedBanner';
export { FloatingBanner } from './messages/FloatingBanner';
export { SplitTag } from './messages/SplitTag';
export { Toast } from './messages/Toast';
export { Pill, PillGroup } from './tabs/Pill';
export { Tab } from './tabs/Tab';
export { Tabs } from './tabs/Tabs';

// The same in both kits.
export { Accordion } from '../talvora/disclosure/Accordion';
export { AccordionItem } from '../talvora/disclosure/AccordionItem';
export { Collapsible } from '../talvora/disclosure/Collapsible';
export { CollapsiblePanel, CollapsiblePanel as AccordionItemContent } from '../talvora/disclosure/CollapsiblePanel';
export { useCollapsible } from '../talvora/disclosure/CollapsibleProvider';
export {
  CollapsibleTrigger,
  CollapsibleTrigger as AccordionItemControl,
} from '../talvora/disclosure/CollapsibleTrigger';
export { Icon } from '../talvora/icon/Icon';
export { Badge } from '../talvora/messages/Badge';
export { DataChunk } from '../talvora/messages/DataChunk';
export { InlineMessage } from '../talvora/messages/InlineMessage';
export { ProgressBar } from '../talvora/messages/ProgressBar';
export { Tag } from '../talvora/messages/Tag';
