import { isTrustedAddress } from './trustedAddress';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useConfig } from '#/config/staticConfig/ConfigContext';

/** Whether a page may have the customer's session and speak for the customer, by the rule of the customer's region. */
export function usePageTrust() {
  const { target } = useDependencies().runtimeEnv;
  const trustedDomains = useConfig().config.static?.coreWebviewTrustedDomains;
  return (address: string) => isTrustedAddress(address, target, trustedDomains);
}
