/** The refusals that the HTTP client itself reacts to. */
export const ApiErrorCodes = { UNAUTHORIZED: 401, FORBIDDEN: 403 } as const;
