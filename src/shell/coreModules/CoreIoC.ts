const contracts = new Map<string, unknown>();

/** The registry in which core modules find each other; each contract is kept under its key. */
export const CoreIoC = {
  register(key: string, contract: unknown) {
    if (contracts.has(key)) throw new Error(`"${key}" is already registered`);
    contracts.set(key, contract);
  },
  /** Nothing when no module has registered under the key; the caller knows the contract's type. */
  resolve<Contract>(key: string) {
    return contracts.get(key) as Contract | undefined;
  },
};
