import { PressableSurface } from "@quarvel/ui/design-system/press";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { PromoBanner } from "@quarvel/ui/library/promo";
import { Opacity, useColors } from "@quarvel/ui/theme";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { PromoDetails } from "./PromoDetails";
import type { Promotion } from "./promotion";
import { usePromotion } from "./usePromotion";

interface PromoBannerClickableProps extends Promotion {
  /** On its own the banner is a card; otherwise it is a strip inside one. */
  isStandalone?: boolean;
  isPressable?: boolean;
  customStyles?: StyleProp<ViewStyle>;
  promoBannerContainerCustomStyle?: StyleProp<ViewStyle>;
  textCustomStyle?: StyleProp<TextStyle>;
  /** For banners in lists. */
  memoized?: boolean;
}

/** An offer in a few words, which opens all that it says or the page that it names. */
export function PromoBannerClickable({
  isStandalone,
  isPressable = true,
  customStyles,
  promoBannerContainerCustomStyle,
  textCustomStyle,
  memoized,
  ...promotion
}: PromoBannerClickableProps) {
  const { BLUE } = useColors();
  const { onPress, areDetailsOpen, closeDetails } = usePromotion(promotion);
  const { eyebrow, icon, shouldDisplayIcon, details } = promotion;
  const press = isPressable ? onPress : undefined;
  return (
    <>
      <PressableSurface
        onPress={press}
        style={(pressed) => [customStyles, pressed && { opacity: Opacity.L }]}
      >
        <PromoBanner
          description={eyebrow}
          icon={icon}
          shouldDisplayIcon={shouldDisplayIcon}
          isStandalone={isStandalone}
          memoized={memoized}
          containerCustomStyle={promoBannerContainerCustomStyle}
          textCustomStyle={[{ flexGrow: 1 }, textCustomStyle]}
          trailing={press && <MyQuarvelIcons.ChevronRight size={16} color={BLUE} />}
        />
      </PressableSurface>
      <PromoDetails details={details} isOpen={areDetailsOpen} onClose={closeDetails} isOlderLook />
    </>
  );
}
