import type { InternalAxiosRequestConfig } from 'axios';
import type { ServiceRequestConfig } from './httpTypes';

/** A request on its way: what the operation asked for, completed by the client. */
export type SentRequest = Omit<InternalAxiosRequestConfig, keyof ServiceRequestConfig> &
  ServiceRequestConfig &
  Pick<InternalAxiosRequestConfig, 'headers'>;

export type RequestInterceptor = (request: SentRequest) => Promise<InternalAxiosRequestConfig>;
export type ErrorHandler = (failure: unknown) => Promise<unknown>;
