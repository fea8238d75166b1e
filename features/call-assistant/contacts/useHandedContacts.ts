import { type SendOptions, useSend } from "@quarvel/core/sending";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { useCallback, useEffect } from "react";
import { inPortions, uploadOf } from "./contactRules";
import type { ContactRow, HandedContact } from "./records";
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

  async function handOver(rows: ContactRow[]): Promise<Outcome> {
    const wanted = rows.map(uploadOf);
    let failure: unknown;
    for (const portion of inPortions(wanted)) {
      [failure] = await until<unknown, unknown>(
        uploadContacts({ contacts: JSON.stringify(portion) }).unwrap(),
      );
      if (failure) break;
    }
    const [unread, answer] = await load();
    const kept: HandedContact[] = answer?.contacts ?? [];
    const isMissing = wanted.some(
      ({ phoneNumber }) => !kept.some((contact) => contact.phoneNumber === phoneNumber),
    );
    return unread || isMissing ? [failure ?? unread ?? new Error("Not kept"), undefined] : [undefined, kept];
  }

  async function takeBack(id: string): Promise<Outcome> {
    const [failure] = await until<unknown, unknown>(deleteContacts({ id }).unwrap());
    const [unread, answer] = await load();
    const kept: HandedContact[] = answer?.contacts ?? [];
    const isStillThere = kept.some((contact) => contact.id === id);
    return unread || isStillThere
      ? [failure ?? unread ?? new Error("Not deleted"), undefined]
      : [undefined, kept];
  }

  return {
    contacts: data?.contacts,
    isError,
    load,
    upload: useSend(handOver, upload),
    remove: useSend(takeBack, remove),
  };
}
