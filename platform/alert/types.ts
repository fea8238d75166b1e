export interface AlertContent {
  title: string;
  message?: string;
  /** The one thing that the customer can do about it; without it the alert is only read. */
  action?: string;
  dismiss?: string;
}
