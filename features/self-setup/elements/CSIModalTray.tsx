import type { CardNode } from "@quarvel/frame/adaptive-cards";
import { Space } from "@quarvel/ui/design-system/tokens";
import { IconTypes, ModalTray } from "@quarvel/ui/library/modal";
import { CSIAdaptiveCard } from "./CSIAdaptiveCard";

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
      <CSIAdaptiveCard
        adaptiveCard={adaptiveCard}
        disableScroll
        containerStyle={{ paddingHorizontal: Space.xs }}
      />
    </ModalTray>
  );
}
