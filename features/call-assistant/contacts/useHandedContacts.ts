import { mayHaveArrived } from "@quarvel/core/network";
import { type SendOptions, useSend } from "@quarvel/core/sending";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { useCallback, useEffect } from "react";
import { formatContactListNumber, inPortions, uploadOf } from "./contactRules";
import type { ContactRow, HandedContact, UploadedContact } from "./records";
import { useDeleteContactsMutation, useLazyGetBlockedCallersQuery, useUploadContactsMutation } from "./state";

type Outcome = ServiceResult<HandedContact[], unknown>;
type Options = SendOptions<HandedContact[] | undefined, unknown>;

/** The contacts that the back end keeps. After each change it is asked what it has: an answer may be lost. */
export function useHandedContacts({ upload, remove }: { upload: Options; remove: Options }) {
  const [getContacts, { data, isError }] = useLazyGetBlockedCallersQuery();
  const [uploadContacts] = useUploadContactsMutation();
  const [deleteContacts] = useDeleteContactsMutation();

  const load = useCallback(() => until(getContacts().unwrap()), [getContacts]);
  useEffect(() => void load(), [load]);

  /** A change that was confirmed is made, whatever the list says by then; after a lost answer the list alone knows. */
  async function outcomeOf(failure: unknown, isMade: (kept: HandedContact[]) => boolean): Promise<Outcome> {
    const [, answer] = await load();
    const kept: HandedContact[] = answer?.contacts ?? [];
    const hasFailed = failure && !(mayHaveArrived(failure) && answer && isMade(kept));
    return hasFailed ? [failure, undefined] : [undefined, kept];
  }

  async function handOver(rows: ContactRow[]): Promise<Outcome> {
    const wanted = rows.map(uploadOf);
    let failure: unknown;
    for (const portion of inPortions(wanted)) {
      [failure] = await until<unknown, unknown>(
        uploadContacts({ contacts: JSON.stringify(portion) }).unwrap(),
      );
      if (failure) break;
    }
    const isKept =
      ({ phoneNumber }: UploadedContact) =>
      (contact: HandedContact) =>
        formatContactListNumber(contact.phoneNumber) === phoneNumber;
    return outcomeOf(failure, (kept) => wanted.every((contact) => kept.some(isKept(contact))));
  }

  async function takeBack(id: string): Promise<Outcome> {
    const [failure] = await until<unknown, unknown>(deleteContacts({ id }).unwrap());
    return outcomeOf(failure, (kept) => kept.every((contact) => contact.id !== id));
  }

  return {
    contacts: data?.contacts,
    isError,
    load,
    upload: useSend(handOver, upload),
    remove: useSend(takeBack, remove),
  };
}
