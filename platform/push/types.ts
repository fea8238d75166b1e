/**
 * Title and body may be missing; values in data need a type check before use.
 */
export interface PushMessage {
  title?: string;
  body?: string;
  data: Record<string, unknown>;
}
