import { openOutside } from "@quarvel/ui/library/other-apps";

const HARMLESS = /^(https?|tel|mailto):/i;

/** Hands a card's link to the system. One that would start another app or run a script is ignored. */
export async function openCardLink(url = ""): Promise<void> {
  if (HARMLESS.test(url)) await openOutside(url);
}
