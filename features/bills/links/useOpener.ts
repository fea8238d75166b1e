import { useSend } from "@quarvel/core/sending";

/** For a button that loads a flow's data before it opens it: a second press meanwhile does nothing. */
export function useOpener(open: () => unknown) {
  const { send, isSending } = useSend<[], true>(async () => {
    await open();
    return [undefined, true];
  });
  return { open: () => void send(), isOpening: isSending };
}
