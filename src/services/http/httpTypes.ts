import type { AxiosResponse, CancelTokenSource, CancelToken } from 'axios';
import type { HostType } from '#/config/environment/hostTypes';

/** What an operation asks of the HTTP client. The request interceptor turns role and flags into address and headers. */
export interface ServiceRequestConfig {
  host: HostType;
  cancelToken?: CancelToken;
  method?: 'GET' | 'POST' | 'DELETE';
  url?: string;
  params?: Record<string, unknown>;
  headers?: Record<string, string>;
  /** Milliseconds. */
  timeout?: number;
  withCredentials?: boolean;
  /** Resolve the host for this region instead of the customer's. */
  stateOverride?: string;
  requiresAuth?: boolean;
  requiresAccountAuth?: boolean;
  accountRequest?: boolean;
  requiresRegion?: boolean;
  requiresApplicationKey?: boolean;
  apiKeyOverride?: string;
  /** By itself the sportsbook's location counts; for some requests that of the product in which the customer is. */
  requiresGeoComply?: boolean | 'anyProduct';
  requiresCohort?: boolean;
  requiresVersion?: boolean;
  requiresUuid?: boolean;
  ipAddress?: string;
  personalizationHeader?: string;
  personalizationToken?: string;
  /** Never sent; comes back in the response's `config`. */
  metaData?: Record<string, unknown>;
}

export type ServiceResponse<Body = unknown> = Omit<AxiosResponse<Body>, 'config'> & { config: ServiceRequestConfig };

/** What every operation returns at once. */
export interface OperationHandle<Result = unknown> {
  promise: Promise<Result>;
  cancelToken: CancelTokenSource;
  /** The caller's own data, kept beside the result by the request hooks. */
  bag?: unknown;
  /** The request hooks leave a request still in flight alone when they start this one. */
  preventInFlightCancel?: boolean;
}

/** The verbs that operations call. */
export interface HttpClient {
  get<Body = unknown>(path: string, config: ServiceRequestConfig): Promise<ServiceResponse<Body>>;
  post<Body = unknown>(path: string, body: unknown, config: ServiceRequestConfig): Promise<ServiceResponse<Body>>;
  delete<Body = unknown>(path: string, config: ServiceRequestConfig): Promise<ServiceResponse<Body>>;
  request<Body = unknown>(config: ServiceRequestConfig & { url: string }): Promise<ServiceResponse<Body>>;
}
