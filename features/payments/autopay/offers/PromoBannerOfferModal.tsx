/*
 * Shows one promotion in a bottom sheet: the wave picture, its texts, a checked line for each
 * confirmation message and, if there is an address, a link. It keeps no visibility state, so
 * closing by the sheet or by the link goes through the owner's callback.
 */
import type { TenderTypePromotion } from "@quarvel/features/payments/model";
import { HelpLine } from "@quarvel/features/payments/parts";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { EmbraceF } from "./EmbraceF";

interface PromoBannerOfferModalProps {
  promotion: TenderTypePromotion;
  isVisible: boolean;
  /**
   * Must lead to isVisible becoming false, since nothing in here hides the sheet.
   */
  onClose: () => void;
}

export function PromoBannerOfferModal({ promotion, isVisible, onClose }: PromoBannerOfferModalProps) {
  const styles = useStyles();
  // The confirmation messages also serve as React keys, so they have to differ from one another.
  const { header, description, subDescription, confirmationMessages, footer } = promotion;
  // Without a footer or its cta all three are undefined, and the missing url leaves out the whole
  // help line, its description included.
  const { title, url, handoffType } = footer?.cta ?? {};
  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      onCloseModal={onClose}
      accessibilityHeaderLabel={header}
    >
      <EmbraceF />
      <View style={styles.content}>
        <Text accessibilityRole="header" styleName="headingLgBold" text={header} />
        <Text styleName="bodyBaseRegular" text={description} />
        <Text styleName="bodySmRegular" text={subDescription} customStyle={styles.subtle} />
        {confirmationMessages?.map((message) => (
          <View key={message} style={styles.point}>
            <MyQuarvelIcons.Check size={IconSize._MD} colorKey="iconSuccess" />
            <Text styleName="bodyBaseRegular" text={message} customStyle={styles.words} />
          </View>
        ))}
        {!!url && (
          <HelpLine
            text={footer?.description}
            linkText={title}
            onPress={() => {
              // The owner is told to close before the navigation starts, so that the sheet isn't
              // left open over the destination.
              onClose();
              urlNavigationHandler.navigateToURL({ urlToNavTo: url, handoffType });
            }}
          />
        )}
      </View>
    </Modal>
  );
}

/**
 * Padding belongs to the content alone; the picture lies outside it and keeps the sheet's full
 * width.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  content: { gap: Space.sm, paddingHorizontal: Space.lg, paddingTop: Space.lg },
  point: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  words: { flex: 1 },
  subtle: { color: colors.textBodySubtle },
}));
