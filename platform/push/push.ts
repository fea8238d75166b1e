import * as Notifications from "expo-notifications";
import type { PushMessage } from "./types";

function messageOf({ request }: Notifications.Notification): PushMessage {
  const { title, body, data } = request.content;
  return { title: title ?? undefined, body: body ?? undefined, data: data ?? {} };
}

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

/** A message that arrives while the app is open. */
export function onPushMessage(listener: (message: PushMessage) => void): () => void {
  const subscription = Notifications.addNotificationReceivedListener((received) =>
    listener(messageOf(received)),
  );
  return () => subscription.remove();
}

/** A message that the customer pressed, the one that started the app included. */
export function onPushPressed(listener: (message: PushMessage) => void): () => void {
  const first = Notifications.getLastNotificationResponse();
  if (first) {
    Notifications.clearLastNotificationResponse();
    listener(messageOf(first.notification));
  }
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) =>
    listener(messageOf(notification)),
  );
  return () => subscription.remove();
}

export async function setBadgeCount(count: number): Promise<void> {
  await Notifications.setBadgeCountAsync(count);
}
