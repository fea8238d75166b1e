/*
 * Keeps the list of handed-over contacts in step with the back end while contacts are added or
 * taken back. Each change goes through sendOrLook, which gets a way to send, a way to look the
 * list up and a test that tells from the list whether the change was made. After a change that
 * succeeds the list is read again. Until a read succeeds, the hook gives no contacts.
 */
import { type SendOptions, sendOrLook, useSend } from "@quarvel/core/sending";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { useCallback, useEffect, useRef, useState } from "react";
import { inPortions, keptNumber, uploadOf } from "./contactRules";
import type { BlockedCallers, ContactRow, HandedContact, UploadedContact } from "./records";
import {
  HANDED,
  readHanded,
  useDeleteContactsMutation,
  useLazyGetBlockedCallersQuery,
  useUploadContactsMutation,
} from "./state";

type Outcome = ServiceResult<true, unknown>;
type Options = SendOptions<true | undefined, unknown>;

/** Of many contacts, the first ones were taken. */
export class SomeMissing extends Error {}

/** The contacts that the back end keeps. */
export function useHandedContacts({ upload, remove }: { upload: Options; remove: Options }) {
  const [getContacts, { data, isError }] = useLazyGetBlockedCallersQuery();
  const [uploadContacts] = useUploadContactsMutation();
  const [deleteContacts] = useDeleteContactsMutation();
  /** Once a change was made, an older list is wrong. */
  const [isCurrent, setIsCurrent] = useState(false);

  /** Record ids of those who were taken since the list was last read. */
  const taken = useRef<string[]>([]);

  // Empties `taken` on success only: from then on the list itself shows who was taken. After a
  // failed read the ids stay, so that the next press still leaves those contacts out.
  const read = useCallback(async () => {
    const outcome = await until(getContacts().unwrap());
    if (!outcome[0]) taken.current = [];
    return outcome;
  }, [getContacts]);
  const load = useCallback(async () => {
    const [error] = await read();
    // After a failed read `data` may still hold an earlier list, so this flag is what holds it
    // back.
    setIsCurrent(!error);
  }, [read]);
  useEffect(() => void load(), [load]);

  async function handOver(rows: ContactRow[]): Promise<Outcome> {
    // Leaves out whom an earlier press got through. If 1, 2 and 3 are chosen and `taken` holds 1,
    // only 2 and 3 are sent.
    const missing = rows.map(uploadOf).filter(({ recordID }) => !taken.current.includes(recordID));
    const portions = inPortions(missing);
    for (const portion of portions) {
      const contacts = JSON.stringify(portion);
      const [failure] = await sendOrLook({
        name: { thing: `contacts ${contacts}`, wish: "known" },
        send: () => until<unknown, unknown>(uploadContacts({ contacts }).unwrap()),
        look: read,
        // Looks for this portion alone, since later ones haven't been sent yet.
        isMade: (list) => areKept(portion, list),
        once: true,
        kept: keptAs((list) => [
          ...list,
          // Without the back end's id they can't be taken back yet.
          ...portion.filter((one) => !areKept([one], { contacts: list })).map((one) => ({ ...one, id: "" })),
        ]),
      });
      if (!failure) {
        taken.current.push(...portion.map(({ recordID }) => recordID));
        continue;
      }
      // If the first portion fails, this press has got none through and the failure goes out as it
      // is. If the second of three fails, the caller gets SomeMissing with that failure as its
      // cause, and the third isn't sent.
      if (portion === portions[0]) return [failure, undefined];
      // Those that were taken can't be chosen again.
      await read();
      return [new SomeMissing(undefined, { cause: failure }), undefined];
    }
    await load();
    return [undefined, true];
  }

  async function takeBack(id: string): Promise<Outcome> {
    const [failure] = await sendOrLook({
      name: { thing: `contact ${id}`, wish: "unknown" },
      send: () => until<unknown, unknown>(deleteContacts({ id }).unwrap()),
      look: read,
      // True for an empty list too, which is right when the last contact was taken back.
      isMade: ({ contacts }) => contacts.every((contact) => contact.id !== id),
      kept: keptAs((list) => list.filter((contact) => contact.id !== id)),
      renew: read,
    });
    if (failure) return [failure, undefined];
    await load();
    return [undefined, true];
  }

  return {
    contacts: isCurrent ? data?.contacts : undefined,
    isError,
    load,
    upload: useSend(handOver, upload),
    remove: useSend(takeBack, remove),
  };
}

const keptAs = (lay: (contacts: HandedContact[]) => HandedContact[]) => ({
  reading: HANDED,
  lay: (list: BlockedCallers) => ({ ...list, contacts: lay(list.contacts) }),
  askAgain: readHanded,
});

function areKept(wanted: UploadedContact[], { contacts }: BlockedCallers): boolean {
  // Compares by phone number, because the rows to be uploaded don't have the back end's id yet.
  // The kept numbers go through keptNumber first; the wanted ones are compared as they are.
  const kept = new Set(contacts.map(({ phoneNumber }) => keptNumber(phoneNumber)));
  return wanted.every(({ phoneNumber }) => kept.has(phoneNumber));
}
