export { ACCOUNT_DOMAIN_PATTERNS } from './accountWeb';
export { DEFAULT_ENVIRONMENT_API_KEYS } from './environmentApiKeys';
export { DEFAULT_ENVIRONMENT_HOSTS } from './environmentHosts';
export { getRuntimeEnv } from './getRuntimeEnv';
export { ApiKey, EnvironmentCountry, EnvironmentFlag, HostType } from './hostTypes';
export { isMockEnvironment } from './mockServer';
export { DEVSTACK_PROXY_HOSTS, LOCAL_DEV_SERVER_PROXY_HOSTS } from './proxyHosts';
