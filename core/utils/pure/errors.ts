type ErrorWithMessage = { message: string };

/** The failure of a query service: `status` is the HTTP status, or a word when there was no readable answer. */
type QueryError = { status: number | string; originalStatus?: number; data?: unknown; error?: string };

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null;

const hasMessage = (value: unknown): value is ErrorWithMessage =>
  isObject(value) && typeof value.message === "string";

function printable(value: unknown): string {
  if (typeof value === "string") return value;
  try {
    return JSON.stringify(value) ?? String(value);
  } catch {
    return String(value);
  }
}

export const getErrorMessage = (error: unknown): string =>
  hasMessage(error) ? error.message : printable(error);

/** The value itself when it carries a message, so that an `HttpError` stays one. */
export const toErrorWithMessage = (error: unknown): Error =>
  hasMessage(error) ? (error as Error) : new Error(printable(error));

export const isFetchBaseQueryError = (error: unknown): error is QueryError =>
  isObject(error) && (typeof error.status === "number" || typeof error.status === "string");

/** The HTTP status that a failed request carries, wherever its client keeps it. */
export function getErrorStatus(error: unknown): number | undefined {
  if (!isObject(error)) return undefined;
  const response = isObject(error.response) ? error.response : {};
  return [error.status, error.originalStatus, response.status].find((status) => typeof status === "number");
}

/** What was asked for doesn't exist or is another customer's: another try would change nothing. */
export const isNotThere = (error: unknown) => [403, 404, 410].includes(getErrorStatus(error) ?? 0);

export const isClientErrorStatusCode = (status: number | undefined) =>
  status !== undefined && status >= 400 && status < 500;
