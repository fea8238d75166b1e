import { API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { RequestMethod, tell } from "@quarvel/core/network";
import { storage, useStoredString } from "@quarvel/core/storage";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import { useMemo } from "react";

const MOST_NAMES = 200;

/** The next customer on this phone may want to see what this one has put away. */
const storageKey = () => `DISMISSED_CARDS-${loginModule.getCredentials().userId}`;

/** The cards that the customer has put away on this device. The back end may go on sending them. */
export function useDismissedCards(): string[] {
  const [stored] = useStoredString(storageKey());
  return useMemo(() => (stored ? JSON.parse(stored) : []), [stored]);
}

/** The card goes for good; the back end is told, so that other devices can leave it out, too. */
export async function dismissCard(name: string): Promise<void> {
  const key = storageKey();
  const names = (await storage.get<string[]>(key)) ?? [];
  await storage.set(key, [...names.filter((each) => each !== name), name].slice(-MOST_NAMES));

  const options = { requestMethod: RequestMethod.POST, bodyParams: { id: name } };
  const [error] = await tell(API_ROUTES.SKELETON_PAGE.dismissCard, options);
  if (error) logger.error("dismissCard failed", getErrorMessage(error));
}
