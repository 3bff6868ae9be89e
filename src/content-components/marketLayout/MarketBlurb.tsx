import { FeedbackInformationCircle } from '#/design-system/talvora/icon/generalIcons';
import { LongText } from '../chips/LongText';
import { useExtendedTheme } from '../theme/useExtendedTheme';

export interface MarketBlurbProps {
  text: string;
  /** A longer text is cut and can be pressed. */
  numberOfLines?: number;
  /** Opens the whole text. */
  onClick?: () => void;
}

/** What a market is about, in a line or two. */
export function MarketBlurb({ text, numberOfLines, onClick }: MarketBlurbProps) {
  const { colors } = useExtendedTheme();
  const icon = <FeedbackInformationCircle width={16} height={16} color={colors.componentOddsButtonBorder} />;
  return (
    <LongText
      text={text}
      numberOfLines={numberOfLines}
      onClick={onClick}
      iconProps={{ src: icon, srcType: 'component' }}
    />
  );
}
