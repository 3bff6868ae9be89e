/** Of an analytics event. In this order for the vendors: not by severity. */
export enum LogLevel {
  INFO,
  ERROR,
  DEBUG,
}
