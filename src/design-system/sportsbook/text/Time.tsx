import { isWeb } from '#/config/platform/platformChecks';
import { Text, type TextProps } from './Text';

interface TimeProps extends Omit<TextProps, 'children'> {
  /** The instant that `displayTime` tells, for machines that read the page. */
  dateTime?: string;
  displayTime?: string;
}

/** The start of an event, as it has been formatted. */
export const Time = ({ dateTime, displayTime, ...props }: TimeProps) => (
  <Text {...props}>{isWeb && dateTime ? <time dateTime={dateTime}>{displayTime}</time> : displayTime}</Text>
);
