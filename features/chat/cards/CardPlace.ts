import type { AgentResponse, PaymentDue } from "@quarvel/features/chat/wire";
import type { ReactNode } from "react";
import type { CardContents } from "./contents";

/** Where a card stands. */
export interface CardPlace {
  answer: AgentResponse;
  /** What its forms can pay with Apple Pay. */
  due: PaymentDue;
  /** When the bot was asked for it. */
  askedAt?: number;
  /** The customer can still reply to the answer. */
  isCurrent: boolean;
  /** Answers of the content system get the newer cards. */
  generation: "V2" | "older";
  /** Under which the card keeps what must outlast its row. */
  memoryId: string;
  /** Another slot of the same answer, for a card that holds others. */
  child: (slot: string) => { cardName: unknown; card: ReactNode };
}

export interface CardProps<Name extends keyof CardContents> {
  content: CardContents[Name];
  place: CardPlace;
}
