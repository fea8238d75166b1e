import type { CardForm, CardNode } from "@quarvel/frame/adaptive-cards";
import { createContext } from "react";
import type { ActionSubmitType } from "./vocabulary";

export interface CardActions {
  form: CardForm;
  handleAction(action: CardNode, kind: ActionSubmitType): void;
}

export const ActionContext = createContext<Partial<CardActions>>({});
