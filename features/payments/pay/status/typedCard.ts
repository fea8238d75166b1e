import { sessionValue } from "@quarvel/core/session";
import type { TypedCard } from "@quarvel/features/payments/model";

/** A card that paid without being stored, for the offer to keep it on file. Gone with the status screen. */
export const typedCard = sessionValue<TypedCard | undefined>(() => undefined);
