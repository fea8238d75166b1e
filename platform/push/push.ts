import * as Notifications from "expo-notifications";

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
