import type { MobileSecurityModalName } from "@quarvel/features/security/names";
import type { AnimationSlides } from "@quarvel/ui/theme";
import { type ComponentType, createContext } from "react";

export type Slide = keyof typeof AnimationSlides;

/** What the contents of a group read of it, and how they move on. */
export interface ModalGroupState {
  activeModal?: MobileSecurityModalName;
  previousModal?: MobileSecurityModalName;
  setActiveModal: (name: MobileSecurityModalName) => void;
  onCloseModal: () => void;
  visible: boolean;
  setVisible: (isVisible: boolean) => void;
  params?: Record<string, unknown>;
  id?: string;
  onStartShouldSetResponder: () => boolean;
}

/** Outside of a group a content may call all of it, without effect. */
export const ModalGroupContext = createContext<ModalGroupState>({
  setActiveModal() {},
  onCloseModal() {},
  visible: false,
  setVisible() {},
  onStartShouldSetResponder: () => true,
});

/** The contents by their names. The group's owner hands them in: they read the group themselves. */
export type ModalContents = Partial<Record<MobileSecurityModalName, ComponentType>>;

export interface ModalsList {
  modals: {
    modalName: MobileSecurityModalName;
    animationIn: Slide;
    animationOut: Slide;
    customModalStyle?: object;
  }[];
}

type SlideRule = (own: Slide, group: Pick<ModalGroupState, "activeModal" | "previousModal">) => Slide;

export interface GroupAnimation {
  animationInTiming: number;
  animationOutTiming: number;
  calculateAnimationIn?: SlideRule;
  calculateAnimationOut?: SlideRule;
}
