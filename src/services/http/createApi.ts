import axios from 'axios';
import { isHttpErrorRecord } from './answers';
import type { HttpClient, ServiceRequestConfig } from './httpTypes';
import type { ErrorHandler, RequestInterceptor } from './interceptorTypes';
import { noteAnswer, noteRequest } from './lastAnswer';

/** The client that all services share, with the two steps that every request passes. */
export interface Api extends HttpClient {
  install(onRequest: RequestInterceptor, onError: ErrorHandler): void;
}

/** Without any default: address, headers and tokens come from the request interceptor. */
export function createApi(): Api {
  const client = axios.create();
  // The client keeps what it doesn't know of a configuration (role, flags) and hands it on to the interceptors.
  const asClient = client as unknown as HttpClient;
  return {
    get: (path, config) => asClient.get(path, config),
    post: (path, body, config) => asClient.post(path, body, config),
    delete: (path, config) => asClient.delete(path, config),
    request: (config: ServiceRequestConfig & { url: string }) => asClient.request(config),
    install(onRequest, onError) {
      client.interceptors.request.use(async (config) =>
        noteRequest(await onRequest(config as Parameters<RequestInterceptor>[0])),
      );
      client.interceptors.response.use(noteAnswer, (failure: unknown) => {
        // A refusal is an answer, too.
        if (isHttpErrorRecord(failure) && failure.response) noteAnswer(failure.response);
        return onError(failure);
      });
    },
  };
}
