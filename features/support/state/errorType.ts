/** `E500` also stands for a failure without a status, such as a time-out. */
export const ErrorType = { E400: "400", E500: "500" } as const;
export type ErrorType = (typeof ErrorType)[keyof typeof ErrorType];
