import type { CardForm, CardNode } from "@quarvel/frame/adaptive-cards";
import { createContext, type Dispatch, type SetStateAction } from "react";
import type { Capture } from "../activation/activationService";
import type { ActionData } from "../document/activationResponse";

export interface StepActions {
  ban: string;
  form: CardForm;
  isBusy: boolean;
  selectedItems: string[];
  setSelectedItems: Dispatch<SetStateAction<string[]>>;
  /** Both send the step's inputs too, and wait until they are right. */
  handleAction(data: ActionData, capture?: Capture): void;
  handleCamera(data: ActionData): void;
  /** What a tray does, whatever is typed beneath it. */
  handleTrayAction(data: ActionData, capture?: Capture): void;
  handleTrayCamera(data: ActionData): void;
  handleShowModal(card: CardNode, analyticsId: string): void;
  /** The network's name or password may have changed; `isUnsure` where nobody knows what the gateway took. */
  handleNetworkChange(isUnsure?: boolean): void;
}

/** How elements reach their step. Outside of one, presses and typing lead nowhere. */
export const ActionContext = createContext<Partial<StepActions>>({});
