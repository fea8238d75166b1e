/*
 * Shows an adaptive card in a modal tray and gives the elements inside it an action context of
 * their own. That context is the surrounding step's, with a separate form and with the tray's
 * handlers in place of the ordinary action and camera handlers. An action in the tray passes
 * through the tray's form first and then reaches the step.
 */
import type { CardNode } from "@quarvel/frame/adaptive-cards";
import { Space } from "@quarvel/ui/design-system/tokens";
import { IconTypes, ModalTray } from "@quarvel/ui/library/modal";
import { use, useMemo } from "react";
import type { ActionData } from "../document/activationResponse";
import { ActionContext } from "./ActionContext";
import { CSIAdaptiveCard } from "./CSIAdaptiveCard";
import { useSetupForm } from "./useSetupForm";

interface CSIModalTrayProps {
  adaptiveCard: CardNode | undefined;
  isVisible: boolean;
  closeModal: () => void;
}

export function CSIModalTray({ adaptiveCard, isVisible, closeModal }: CSIModalTrayProps) {
  return (
    <ModalTray
      isVisible={isVisible}
      modalCloseRequest={closeModal}
      leftAction={{ iconType: IconTypes.CLOSE, onPress: closeModal }}
      accessibilityLabel={adaptiveCard?.body?.[0]?.text}
    >
      <TrayCard adaptiveCard={adaptiveCard} />
    </ModalTray>
  );
}

/**
 * It checks its own inputs alone: with a wrong one it stays open, one that was left unfinished does not hold up the
 * step beneath, and nothing that is wrong there refuses help.
 */
function TrayCard({ adaptiveCard }: Pick<CSIModalTrayProps, "adaptiveCard">) {
  const step = use(ActionContext);
  const form = useSetupForm();
  const actions = useMemo(() => {
    // A falsy result of submit ends the action here. Otherwise the values are spread last, so they
    // win over a field of the same name in the action's data.
    const withInputs = (act?: (data: ActionData) => void) => (data: ActionData) => {
      const values = form.submit();
      if (values) act?.({ ...data, ...values });
    };
    // The spread must come first, so that the three members below replace the step's own. The rest
    // of the context stays shared with the step.
    return {
      ...step,
      form,
      handleAction: withInputs(step.handleTrayAction),
      handleCamera: withInputs(step.handleTrayCamera),
    };
  }, [step, form]);

  return (
    <ActionContext value={actions}>
      <CSIAdaptiveCard
        adaptiveCard={adaptiveCard}
        disableScroll
        containerStyle={{ paddingHorizontal: Space.xs }}
      />
    </ActionContext>
  );
}
