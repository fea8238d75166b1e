import { appState, onAppState } from "@quarvel/platform/app-state";
import { isAndroid, isIos } from "@quarvel/platform/device";
import * as Notifications from "expo-notifications";

/** Where a push names the page that it leads to. */
const LINK_FIELD = "link";

/** The address of this installation for push messages; nothing where there are none. */
export async function pushToken(): Promise<string | undefined> {
  return Notifications.getDevicePushTokenAsync().then(
    ({ data }) => String(data),
    () => undefined,
  );
}

export function onPushToken(listener: (token: string) => void): () => void {
  const subscription = Notifications.addPushTokenListener(({ data }) => listener(String(data)));
  return () => subscription.remove();
}

/** Takes what has arrived off the lock screen and out of the list there. */
export async function dismissPushes(): Promise<void> {
  await Notifications.dismissAllNotificationsAsync();
  await clearNumberOnIcon();
}

/** Only where there is one: with it, iPhones may clear the app's other messages. */
async function clearNumberOnIcon(): Promise<void> {
  if (isIos && (await Notifications.getBadgeCountAsync()) > 0) await Notifications.setBadgeCountAsync(0);
}

/** As `app/app.json` names it. */
const ANDROID_CHANNEL = "quarvel";

/**
 * Shows pushes while the app is open, too, and hands out the link of each that is pressed, once. Android lists them in
 * its settings under the given name.
 */
export function followPushes(open: (url: string) => void, name: string): void {
  if (isAndroid) {
    const importance = Notifications.AndroidImportance.HIGH;
    void Notifications.setNotificationChannelAsync(ANDROID_CHANNEL, { name, importance }).catch(() => {});
  }
  const whenInFront = (state: string) => {
    if (state === "active") clearNumberOnIcon().catch(() => {});
  };
  whenInFront(appState());
  onAppState(whenInFront);

  // Without this, phones keep to themselves what arrives while the app is open.
  const shown = { shouldShowBanner: true, shouldShowList: true, shouldPlaySound: true, shouldSetBadge: true };
  Notifications.setNotificationHandler({ handleNotification: async () => shown });

  let followed: string | undefined;
  function follow(response: Notifications.NotificationResponse | null) {
    if (!response) return;
    Notifications.clearLastNotificationResponse();
    const { date, request } = response.notification;
    // The press that started the app can be reported as one that just happened, too.
    const press = `${request.identifier} ${date}`;
    if (press === followed) return;
    followed = press;
    const link = fieldsOf(request)[LINK_FIELD];
    if (typeof link === "string" && link) open(link);
  }

  Notifications.addNotificationResponseReceivedListener(follow);
  follow(Notifications.getLastNotificationResponse());
}

/** iPhones put a push's own fields beside those of the system; Android keeps them apart. */
function fieldsOf({ trigger, content }: Notifications.NotificationRequest): Record<string, unknown> {
  const payload = trigger && "payload" in trigger ? trigger.payload : undefined;
  return { ...payload, ...content.data };
}
