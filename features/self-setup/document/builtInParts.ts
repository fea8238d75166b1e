/*
 * Builders for the card nodes that the app composes itself. Each call returns a fresh plain object
 * and passes its texts on as given, so a placeholder key put in here can still be filled later by
 * replacePlaceholders.
 */
import type { CardNode } from "@quarvel/frame/adaptive-cards";
import type { ActionData } from "./activationResponse";
import {
  ActionSetType,
  ActionSubmitType,
  ComponentAlignment,
  ContainerType,
  ImageType,
  TextBlockType,
} from "./vocabulary";

// What the cards that the app carries itself are made of.

export const container = (id: string, items: CardNode[]): CardNode => ({ type: ContainerType, id, items });

export const centredText = (text: string, style: string): CardNode => ({
  type: TextBlockType,
  text,
  style,
  horizontalAlignment: ComponentAlignment.CENTER,
});

export const artwork = (style: string): CardNode => ({ type: ImageType, style });

export const submit = (title: string, style: string, data: ActionData): CardNode => ({
  type: ActionSubmitType,
  title,
  style,
  data,
});

/**
 * One call makes one set; buttons that should not share a row need separate calls.
 */
export const actionSet = (...actions: CardNode[]): CardNode => ({ type: ActionSetType, actions });
