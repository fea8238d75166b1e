import { API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { RequestMethod, tell } from "@quarvel/core/network";
import { storage, useStoredString } from "@quarvel/core/storage";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import { useMemo } from "react";

const MOST_CARDS = 200;

/** The next customer on this phone may want to see what this one has put away. */
const storageKey = () => `DISMISSED_CARDS-${loginModule.getCredentials().userId}`;

/**
 * What stands for a name on the phone, which keeps it after the sign-out: some cards are known by their words alone, and
 * those may hold a visit's address.
 */
const markOf = (name: string) =>
  Array.from(name).reduce((sum, letter) => (sum * 31 + (letter.codePointAt(0) ?? 0)) % 2 ** 40, 7);

/** The cards that the customer has put away on this device. The back end may go on sending them. */
export function useDismissedCards(): { includes(name: string): boolean } {
  const [stored] = useStoredString(storageKey());
  return useMemo(() => {
    const marks: number[] = stored ? JSON.parse(stored) : [];
    return { includes: (name) => marks.includes(markOf(name)) };
  }, [stored]);
}

/** The card goes for good; the back end is told, so that other devices can leave it out, too. */
export async function dismissCard(name: string): Promise<void> {
  const key = storageKey();
  const mark = markOf(name);
  const marks = (await storage.get<number[]>(key)) ?? [];
  await storage.set(key, [...marks.filter((each) => each !== mark), mark].slice(-MOST_CARDS));

  const options = { requestMethod: RequestMethod.POST, bodyParams: { id: name } };
  const [error] = await tell(API_ROUTES.SKELETON_PAGE.dismissCard, options);
  if (error) logger.error("dismissCard failed", getErrorMessage(error));
}
