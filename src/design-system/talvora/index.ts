/** The public surface of the token kit: screens import its components from here, the kit's own modules never do. */
export { applyNativeThemeTransforms } from '#/config/theme/tokens/nativeTheme';
export { TalvoraProvider, useTheme } from './TalvoraProvider';

export { BodyText } from './text/BodyText';
export { ButtonText } from './text/ButtonText';
export { HeaderText } from './text/HeaderText';
export { LabelText } from './text/LabelText';
export { MetaDataText } from './text/MetaDataText';
export { Text } from './text/Text';

export { Icon } from './icon/Icon';
export { Box } from './layout/Box';
export { Card } from './layout/Card';
export { Flex } from './layout/Flex';
export { Image } from './layout/Image';
export { Loader } from './layout/Loader';
export { Stack } from './layout/Stack';
export { Pressable } from './press/Pressable';
export { Touchable } from './press/Touchable';

export { Button } from './inputs/Button';
export { Checkbox } from './inputs/Checkbox';
export { getGapSpace, getLabelTextSize } from './inputs/selectionControlSizes';

export { Badge } from './messages/Badge';
export { Pill } from './messages/Pill';
export { PillGroup } from './messages/PillGroup';
export { Tag } from './messages/Tag';
export { Toast } from './messages/Toast';

export { Accordion } from './disclosure/Accordion';
export { AccordionItem } from './disclosure/AccordionItem';
export { Collapsible } from './disclosure/Collapsible';
export { CollapsiblePanel, CollapsiblePanel as AccordionItemContent } from './disclosure/CollapsiblePanel';
export { useCollapsible } from './disclosure/CollapsibleProvider';
export { CollapsibleTrigger, CollapsibleTrigger as AccordionItemControl } from './disclosure/CollapsibleTrigger';
export { Tab } from './tabs/Tab';
export { Tabs } from './tabs/Tabs';

// No screen draws these; the gallery shows them.
export { JumboText } from './text/JumboText';
export { CardContent } from './layout/CardContent';
export { Grid } from './layout/Grid';
export { GridItem } from './layout/GridItem';
export { View } from './layout/View';
export { RadioButton } from './inputs/RadioButton';
export { Switch } from './inputs/Switch';
export { TextField } from './inputs/TextField';
export { DataChunk } from './messages/DataChunk';
export { FixedBanner } from './messages/FixedBanner';
export { FloatingBanner } from './messages/FloatingBanner';
export { InlineMessage } from './messages/InlineMessage';
export { ProgressBar } from './messages/ProgressBar';
