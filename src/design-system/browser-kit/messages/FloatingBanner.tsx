/*
 * Draws a bordered box with icon and text in the colours of its intent, and a close button when
 * `dismissable` is set. It keeps no state: a press reports to `onDismiss`, and the banner stays
 * until the caller stops rendering it.
 */
import { tokenMappers } from '../../styles/tokenMappers';
import { PlainButton } from '../buttons/PlainButton';
import { GeneralCross } from '../icons/iconSet';
import { Box } from '../layout/Box';
import { touchArea } from '../styles/touchArea';
import { MessageIcon, MessageRow, MessageText, type MessageProps } from './messageParts';

interface FloatingBannerProps extends MessageProps {
  /** Shows a close button. */
  dismissable?: boolean;
  /**
   * Called without the event; when it is missing, a press on the cross does nothing.
   */
  onDismiss?: () => void;
}

/**
 * One number for the drawn cross and its touch area, so that both stay in step.
 */
const CROSS_SIZE = 20;

/** A boxed message between other contents. */
export function FloatingBanner({
  intent = 'neutral',
  icon,
  hideIcon,
  title,
  children,
  dismissable = false,
  onDismiss,
  ...props
}: FloatingBannerProps) {
  const look = tokenMappers.floatingBanner(intent);
  return (
    <Box
      bg={look.background}
      borderStyle="solid"
      borderWidth={1}
      borderColor={look.border}
      borderRadius="borderRadiusDefault"
      py="space2"
      pl="space4"
      pr="space3"
      width="100%"
      {...props}
    >
      <MessageRow>
        <MessageIcon intent={intent} icon={icon} hideIcon={hideIcon} color={look.icon} />
        <MessageText title={title} color={look.content}>
          {children}
        </MessageText>
        {dismissable && (
          <PlainButton
            aria-label="Dismiss"
            color={look.link}
            css={touchArea(CROSS_SIZE, CROSS_SIZE)}
            onClick={() => onDismiss?.()}
          >
            <GeneralCross width={CROSS_SIZE} height={CROSS_SIZE} />
          </PlainButton>
        )}
      </MessageRow>
    </Box>
  );
}
