/**
 * The component barrel: the one door to the sportsbook kit for the features. The rooms beside the kit, and the kit's own
 * modules, import by path.
 */
export { LicenceAndRegulatoryLogo } from '../shared/page/LicenceAndRegulatoryLogo';
export { NetworkError } from '../shared/page/NetworkError';
export { RowDivider } from '../shared/page/RowDivider';
export { PillBar } from '../shared/pills/PillBar';
export { FullScreenProgressView } from '../shared/progress/FullScreenProgressView';
export { ProgressBar } from '../shared/progress/ProgressBar';
export { ProgressView } from '../shared/progress/ProgressView';
export { BUTTON_SIZE, RadioButton } from '../shared/selection/RadioButton';
export { RadioButtonGroup } from '../shared/selection/RadioButtonGroup';
export { Select } from '../shared/selection/Select';
export { ProgressDialogBox } from '../shared/progress/ProgressDialogBox';
export { RemoteUrlSvgIcon } from '../shared/icons/RemoteUrlSvgIcon';
export { prepareLayoutTransition } from './motion/prepareLayoutTransition';
export { SectionSpace } from '../shared/lists/SectionSpace';
export { SkeletonAnimatableView } from '../shared/progress/SkeletonAnimatableView';
export { SPACER_CELL_HEIGHT, SpacerCell } from '../shared/lists/SpacerCell';
export { TalvoraIcon } from '../shared/icons/TalvoraIcon';
export { Version } from '../shared/page/Version';
export { StepTracker } from '../shared/steps';
export { LiveTag } from '../shared/tags/LiveTag';
export { Tag } from '../shared/tags/Tag';
export { ActionSheet } from '../sheets/actionSheet/ActionSheet';
export {
  QVBottomSheetModal,
  QVBottomSheetModalProvider,
  QVInternalBottomSheetModal,
  QVMaxHeightBottomSheetModal,
} from '../sheets/bottomSheet';
export { BottomSheetModal } from '../sheets/modal/BottomSheetModal';
export { Modal } from '../sheets/modal/Modal';
export { ModalBackButton } from '../sheets/modal/ModalBackButton';
export { ModalHeader } from '../sheets/modal/ModalHeader';
export { useCommonModalValues } from '../sheets/modal/useCommonModalValues';
export { AlertBanner } from './banners/AlertBanner';
export { ArrowAction } from './buttons/ArrowAction';
export { Button } from './buttons/Button';
export { Counter } from './buttons/Counter';
export { tabCounter } from './buttons/tabCounter';
export { Card } from './cards/Card';
export { BottomShadowCell, FullShadowCell, MiddleShadowCell, TopShadowCell } from './cards/shadowCells';
export { Icon } from './icons/Icon';
export { Avatar } from './images/Avatar';
export { Image } from './images/Image';
export { Checkbox } from './inputs/Checkbox';
export { Switch } from './inputs/Switch';
export { TextInput } from './inputs/TextInput';
export { BaseLinearGradient } from './layout/BaseLinearGradient';
export { Box } from './layout/Box';
export { Column } from './layout/Column';
export { LinearGradient } from './layout/LinearGradient';
export { Measure } from './layout/Measure';
export { Row } from './layout/Row';
export { View } from './layout/View';
export { KeyboardAvoidingList } from './lists/KeyboardAvoidingList';
export { List } from './lists/List';
export { ScrollPanel } from './lists/ScrollPanel';
export { ScrollView } from './lists/ScrollView';
export { AnimatableView } from './motion/AnimatableView';
export { Touchable } from './press/Touchable';
export { SEOFooter } from './seo/SEOFooter';
export { getSeoTextToDisplay } from './seo/seoRecords';
export { SEOTags } from './seo/SEOTags';
export { StreamTag } from '../shared/tags/StreamTag';
export { Heading } from './text/Heading';
export { HtmlText } from './text/HtmlText';
export { SmallText } from './text/SmallText';
export { Text } from './text/Text';
export { Time } from './text/Time';

// For features to come: no screen draws these yet.
export { FullBleedCard } from './cards/FullBleedCard';
export { QuickAction } from './cards/QuickAction';
export { StickyBox } from './layout/StickyBox';
export { KeyboardDismissWrapper } from './lists/KeyboardDismissWrapper';
export { SectionList } from '../shared/lists/SectionList';
export { displayProgressBar } from '../shared/progress/displayProgressBar';
export { ProgressBarV2 } from '../shared/progress/ProgressBarV2';
export { TouchableOption } from '../sheets/actionSheet/TouchableOption';
