/**
 * The component barrel: the one door to the sportsbook kit for the features. The rooms beside the kit, and the kit's own
 * modules, import by path.
 */
export { BetLegRowDivider } from '../shared/page/BetLegRowDivider';
export { LicenceAndRegulatoryLogo } from '../shared/page/LicenceAndRegulatoryLogo';
export { NetworkError } from '../shared/page/NetworkError';
export { PageHeader } from '../shared/page/PageHeader';
export { PageHeaderEventToEvent } from '../shared/page/PageHeaderEventToEvent';
export { RowDivider } from '../shared/page/RowDivider';
export { PillBar } from '../shared/pills/PillBar';
export { StepTracker } from '../shared/steps';
export { LiveTag } from '../shared/tags/LiveTag';
export { OddsBoostBanner } from '../shared/tags/OddsBoostBanner';
export { PopularParlaysTag } from '../shared/tags/PopularParlaysTag';
export { Tag } from '../shared/tags/Tag';
export { ActionSheet } from '../sheets/actionSheet/ActionSheet';
export { QuickLinkOption } from '../sheets/actionSheet/QuickLinkOption';
export { TouchableOption } from '../sheets/actionSheet/TouchableOption';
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
export { HyperLinkAsButton } from './buttons/HyperLinkAsButton';
export { IconAsButton } from './buttons/IconAsButton';
export { LinkAsButton } from './buttons/LinkAsButton';
export { QuickLinkAsButton } from './buttons/QuickLinkAsButton';
export { tabCounter } from './buttons/tabCounter';
export { Card } from './cards/Card';
export { FullBleedCard } from './cards/FullBleedCard';
export { BottomShadowCell, FullShadowCell, MiddleShadowCell, TopShadowCell } from './cards/shadowCells';
export { DownloadNativeAppModal } from './dialogs/DownloadNativeAppModal';
export { JoinButton } from './entry/JoinButton';
export { JoinNowBanner } from './entry/JoinNowBanner';
export { LoginButton } from './entry/LoginButton';
export { Breadcrumbs } from './headers/Breadcrumbs';
export { HeaderDoneButton } from './headers/HeaderDoneButton';
export { HeaderDoneButtonDepositTopup } from './headers/HeaderDoneButtonDepositTopup';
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
export { StickyBox } from './layout/StickyBox';
export { View } from './layout/View';
export { HyperLink } from './links/HyperLink';
export { isLinkComponentProps } from './links/isLinkComponentProps';
export { Link } from './links/Link';
export { QuickLink } from './links/QuickLink';
export { quickLinkCreator, useQuickLinkCreator } from './links/quickLinkCreator';
export { Redirect } from './links/Redirect';
export { KeyboardAvoidingList } from './lists/KeyboardAvoidingList';
export { KeyboardDismissWrapper } from './lists/KeyboardDismissWrapper';
export { List } from './lists/List';
export { ScrollPanel } from './lists/ScrollPanel';
export { ScrollView } from './lists/ScrollView';
export { AnimatableView } from './motion/AnimatableView';
export { Touchable } from './press/Touchable';
export { SEOFooter } from './seo/SEOFooter';
export { getSeoTextToDisplay } from './seo/seoRecords';
export { SEOTags } from './seo/SEOTags';
export { StreamTag } from './tags/StreamTag';
export { Heading } from './text/Heading';
export { HtmlText } from './text/HtmlText';
export { SmallText } from './text/SmallText';
export { Text } from './text/Text';
export { Time } from './text/Time';
