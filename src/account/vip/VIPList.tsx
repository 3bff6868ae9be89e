export const VIPList = () => null;
