import { AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';

/** Lays bot defence's headers over those of the request. */
export async function addPxRequestHeaders(
  request: InternalAxiosRequestConfig,
  getHeaders: (url: string) => Promise<Record<string, string>>,
): Promise<InternalAxiosRequestConfig> {
  const headers = await getHeaders(request.url ?? '');
  return { ...request, headers: AxiosHeaders.concat(request.headers, headers) };
}
