/*
 * Links the elements of an adaptive card with the renderer around them, which owns the entered
 * values and the errors.
 */
import type { CardNode } from "@quarvel/frame/adaptive-cards";
import { createContext, use } from "react";

export interface RendererContextValue {
  showAdaptiveCardActions: boolean;
  dispatchAction: (action: CardNode) => void;
  fieldOf: (input: CardNode) => { value: string; hasError: boolean; change: (value: string) => void };
}

/**
 * Without a provider, buttons do nothing and fields stay empty.
 */
export const RendererContext = createContext<RendererContextValue>({
  showAdaptiveCardActions: true,
  dispatchAction: () => {},
  fieldOf: () => ({ value: "", hasError: false, change: () => {} }),
});

export const useAdaptiveCardRendererContext = () => use(RendererContext);
