import { storage } from "@quarvel/core/storage";
import { currentDeviceToken } from "@quarvel/features/notifications/push";
import { updateNorvoDeviceToken } from "./norvoRequests";

const KNOWN_TOKEN = "NORVO_DEVICE_TOKEN";

/** A phone gets a new push token now and then: its settings move along. What fails is tried at the next sign-in. */
export async function syncDeviceToken(): Promise<void> {
  const [token, known] = await Promise.all([currentDeviceToken(), storage.getString(KNOWN_TOKEN)]);
  if (!token || token === known) return;
  if (!known || (await updateNorvoDeviceToken(known, token))) await storage.set(KNOWN_TOKEN, token);
}
