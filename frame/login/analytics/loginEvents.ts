export declare function sendLoginCompleteAnalyticsEvent(
  statusCode: string,
  loginId?: string,
  appClientId?: string,
  isSuccess?: boolean,
): void;
export declare function sendAutomaticLogoutAnalyticsEvent(): void;
