import { CardAction } from "@quarvel/features/security/names";
import type { ActionOfCard } from "../cardData";

/** An action that manages an app opens it, unless the server names another address. */
export const openingApp = (action: ActionOfCard | undefined, scheme: string): ActionOfCard | undefined =>
  action?.type === CardAction.MANAGE && !action.data?.handoffUrl
    ? { ...action, data: { handoffUrl: scheme } }
    : action;
