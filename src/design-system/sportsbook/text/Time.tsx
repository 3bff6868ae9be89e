import { Text, type TextProps } from './Text';

interface TimeProps extends Omit<TextProps, 'children'> {
  /** The instant that `displayTime` tells, for machines that read the page. */
  dateTime?: string | number | Date;
  displayTime?: string;
}

/** The start of an event, as it has been formatted. */
export function Time({ dateTime: _dateTime, displayTime, ...props }: TimeProps) {
  return <Text {...props}>{displayTime}</Text>;
}
