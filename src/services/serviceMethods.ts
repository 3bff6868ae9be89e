/** The service operations by host role; each role's family adds its line here. */
// oxlint-disable-next-line typescript/no-empty-object-type -- filled as the families are built
export interface ServiceMethods {}
