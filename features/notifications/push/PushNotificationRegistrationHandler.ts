/*
 * Registers the phone for push messages after a sign-in, when a start token arrives for a customer
 * with an account, and when a phone that had no token gets one. Each attempt waits in a queue,
 * builds its body from the current token and permission, and is dropped if the debounce knows it
 * as a repeat. A success is remembered in the debounce and in storage, which the next attempt
 * reads. The update tokens of live activities take a path of their own, outside the queue.
 */
import { appConfig } from "@quarvel/core/config";
import { DeviceType } from "@quarvel/core/enums";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { getErrorCode } from "@quarvel/core/network";
import { duringSession, sessionValue } from "@quarvel/core/session";
import { getErrorMessage, IS_IOS } from "@quarvel/core/utils/pure";
import { kobrixService } from "@quarvel/frame/login/line-number";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import {
  notificationPermissionRequest,
  requestNotificationPermission,
  waitForNotificationPermissionResolution,
} from "@quarvel/frame/prompts/permissions";
import { host, type LiveActivityTokens } from "@quarvel/platform/host";
import {
  currentDeviceToken,
  followDeviceToken,
  getDeviceTokenLocally,
  saveDeviceTokenLocally,
} from "./deviceToken";
import { PushRegistrationDebounce } from "./PushRegistrationDebounce";
import {
  type RegistrationBody,
  sendLiveActivityUpdateTokenRequest,
  sendRegistrationRequest,
} from "./pushService";

const DEBOUNCE_MS = 10_000;
/**
 * A shorter stored token is not named as the old one. Nothing stored counts as "", of length 0,
 * and is left out; "first-token", with 11 characters, is sent.
 */
const SHORTEST_TOKEN = 10;

/** Tells the back end where to send push messages, and whether the customer allows them. */
export class PushNotificationRegistrationHandler {
  // A request of a customer who has left never ends: the next one must not queue behind it.
  private readonly registrationQueue = sessionValue(() => Promise.resolve());
  /** The last registration has left before the phone had a token. */
  private readonly lacksToken = sessionValue(() => false);
  /**
   * This one outlives a session. The next customer still gets through, since the fingerprint holds
   * the number and the account.
   */
  private readonly registrationDebounce = new PushRegistrationDebounce(DEBOUNCE_MS);
  private readonly lastSentLiveActivityUpdatePushTokenBySessionId = new Map<string, string>();

  init(): void {
    followDeviceToken(() => {
      // If the last registration had a token, or none was made yet, there is nothing to repeat.
      if (this.lacksToken.value) void this.sendTokens();
    });
    loginModule.loginState$.subscribe((state) => this.handleLoginStateChange(state));
    if (IS_IOS) this.initLiveActivityPushNotification();
  }

  /** One attempt after the other, so that each knows what the one before has sent. Never rejects. */
  sendTokens(): Promise<void> {
    // The `catch` closes the chain, so the stored promise is fulfilled even after a failure.
    // Without it one error would make later attempts skip `register`.
    this.registrationQueue.value = this.registrationQueue.value
      .then(() => this.register())
      .catch((error) => logger.error("Failed to send push tokens", getErrorMessage(error)));
    return this.registrationQueue.value;
  }

  async requestNotificationPermissionIfNeeded(): Promise<void> {
    await notificationPermissionRequest();
  }

  async handleLiveActivityTokens({ startToken, updateTokens = {} }: LiveActivityTokens): Promise<void> {
    await Promise.all([
      startToken && this.handleLiveActivityStartPushTokenReceived(startToken),
      ...Object.entries(updateTokens).map(([sessionId, token]) =>
        this.handleLiveActivityUpdatePushTokenReceived(sessionId, token),
      ),
    ]);
  }

  private handleLoginStateChange(state: LoginState): void {
    if (state === LoginState.LOGGED_IN) void this.sendTokens();
    if (state === LoginState.LOGGED_OUT) kobrixService.subscribers = [];
  }

  private async register(): Promise<void> {
    const { ctn } = kobrixService;
    const accountInfo = loginModule.getAccountInfo();
    const primary = accountInfo?.accounts?.find(({ isPrimary }) => isPrimary);
    // A primary account without subscribers empties the list; without a primary account the list
    // stays as it was.
    if (primary) kobrixService.subscribers = primary.subscribers ?? [];

    const body = await duringSession(registrationBody());
    // Set before the request leaves, so that a first token which arrives while it is under way
    // queues another registration.
    this.lacksToken.value = body.deviceToken === "";
    if (!this.registrationDebounce.shouldSend(body, ctn, accountInfo)) {
      return logger.info("Debounce: Skipping push registration request");
    }
    const [error] = await sendRegistrationRequest(body);
    if (error) return logger.error("Failed to send push tokens", getErrorCode(error, "PUSH"));
    // Both notes are made after a success only. A failed attempt can thus be repeated at once, and
    // it names the same old token again.
    this.registrationDebounce.update(body, ctn, accountInfo);
    saveDeviceTokenLocally(body.deviceToken, body.notificationEnabled);
  }

  private initLiveActivityPushNotification(): void {
    // Listening starts before the tokens are read, so that none is missed in between. A token that
    // comes both ways does little harm: the map stops a repeated update token, and the debounce a
    // repeated registration within its window.
    host.liveActivity.onTokens((tokens) => this.handleLiveActivityTokens(tokens));
    host.liveActivity.getTokens().then(
      (tokens) => this.handleLiveActivityTokens(tokens),
      (error) => logger.error("The live activities could not be read", getErrorMessage(error)),
    );
  }

  /** A guest's token goes out with the next registration. */
  private async handleLiveActivityStartPushTokenReceived(token: string): Promise<void> {
    // Stored before sending, because `registrationBody` reads it from there.
    appConfig.liveActivityStartPushToken = token;
    if (loginModule.getAccountInfo()) await this.sendTokens();
  }

  private async handleLiveActivityUpdatePushTokenReceived(sessionId: string, token: string): Promise<void> {
    const sent = this.lastSentLiveActivityUpdatePushTokenBySessionId;
    if (sent.get(sessionId) === token)
      return logger.info("The live activity's token is the same as last sent");
    // Noted before the request, so that the same token reported again meanwhile is not sent twice.
    sent.set(sessionId, token);
    const [error] = await sendLiveActivityUpdateTokenRequest({
      liveActivityUpdateToken: token,
      liveActivitySessionId: sessionId,
    });
    if (!error) return;
    logger.error("Failed to send a live activity's token", getErrorCode(error, "PUSH"));
    // A newer token may have taken the place of this one during the request. Its note must stay,
    // so the entry is deleted only if it still holds the token that failed.
    if (sent.get(sessionId) === token) sent.delete(sessionId);
  }
}

async function registrationBody(): Promise<RegistrationBody> {
  const oldToken = (await getDeviceTokenLocally()) ?? "";
  // The answer about permission can take as long as the customer does. The device token is read
  // after it, so it is the one valid at that later time.
  const notificationEnabled = await isNotifPermissionGranted();
  return {
    deviceToken: await currentDeviceToken(),
    deviceType: IS_IOS ? DeviceType.IOS : DeviceType.ANDROID,
    notificationEnabled,
    liveActivityDeviceToken: appConfig.liveActivityStartPushToken || undefined,
    oldDeviceToken: oldToken.length >= SHORTEST_TOKEN ? oldToken : undefined,
  };
}

async function isNotifPermissionGranted(): Promise<boolean> {
  const status = featureFlagsManager.getFeatureFlag("SVC_FETCH_PERMISSIONS_NEW")
    ? await waitForNotificationPermissionResolution()
    : await requestNotificationPermission();
  // Any other status, such as "unavailable", gives `false`, and the registration goes out all the
  // same.
  return status === "granted";
}

export const pushNotificationRegistrationHandler = new PushNotificationRegistrationHandler();
