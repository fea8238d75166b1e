/*
 * Holds the cards of the older product page: device name, picture, promotions and the part with
 * the SIM choice and the cart button. Their own content comes in as props, while what they share
 * lies in the skeleton page's state, read through selectors and changed through
 * useUpdateSkeletonState. Opening the SIM choice is such a change: it sets showFulfillments, and
 * the modal follows.
 */
import { AtLowerEdge, PromoCarouselBanner, type Promotion } from "@quarvel/features/buying/pieces";
import {
  createSkeletonSelector,
  useSkeletonMultiSelector,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import { ButtonWithSpinner } from "@quarvel/ui/library/buttons/analytics";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { ButtonType, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { DevicePicture } from "../DevicePicture";
import type { ByodProductParams } from "../names";
import { FulfillmentsModal } from "../sim/FulfillmentsModal";
import { SimRow } from "../sim/SimRow";
import { byodPdpTestIds as ids } from "../testIds";
import { text } from "../texts";
import { type ByodCartCardData, useAddToCart } from "../to-cart/useAddToCart";

/** What the cards of the older product page share. */
export interface ByodPageState extends ByodProductParams {
  deviceFriendlyName?: string;
  /** The choice of a SIM is open. */
  showFulfillments?: boolean;
}

/**
 * Picks out the one value that the device card needs from the shared state.
 */
const selectName = createSkeletonSelector(({ deviceFriendlyName }: ByodPageState) => ({
  deviceFriendlyName,
}));

export function PdpDeviceInfoCard({ title }: { title?: string }) {
  const styles = useStyles();
  // The name is optional in the page state, so the heading falls back to empty text.
  const { deviceFriendlyName = "" } = useSkeletonMultiSelector(selectName);
  return (
    <View testID={ids.ByodPdpDeviceInfoCard} style={styles.device}>
      <TextWithStyle styleName="bodySmRegular" text={title} customStyle={styles.quiet} />
      <TextWithStyle
        accessibilityRole="header"
        styleName="heading3XlBoldDeprecated"
        text={deviceFriendlyName}
        customStyle={styles.title}
      />
    </View>
  );
}

export function PdpImageCard({ imageUrl }: { imageUrl?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.picture}>
      <DevicePicture uri={imageUrl} />
    </View>
  );
}

export const PdpPromoCarouselCard = ({ data }: { data?: Promotion[] }) => (
  <View>
    <PromoCarouselBanner promoBannerData={data} />
  </View>
);

/**
 * showFulfillments steers the modal, and the other two values are what useAddToCart needs to know
 * about the page.
 */
const selectPurchase = createSkeletonSelector(
  ({ showFulfillments, deviceDetails, isNonWirelessUser }: ByodPageState) => ({
    showFulfillments,
    deviceDetails,
    isNonWirelessUser,
  }),
);

export function PdpCtaCard(data: ByodCartCardData) {
  const styles = useStyles();
  const update = useUpdateSkeletonState();
  // The rest pattern parts the modal's flag from the values for the cart, so page holds
  // deviceDetails and isNonWirelessUser. A field added to selectPurchase would reach useAddToCart
  // as well.
  const { showFulfillments = false, ...page } = useSkeletonMultiSelector(selectPurchase);
  // Shared by the SIM row and useAddToCart, so the choice opens through the same state update from
  // either side. Closing sets the flag back to false; without that the modal would stay visible.
  const openSimChoice = () => update({ showFulfillments: true });
  const cart = useAddToCart(page, data, openSimChoice);
  return (
    <View testID={ids.ByodPdpCtaCard}>
      <View style={styles.sim}>
        <TextWithStyle
          accessibilityRole="header"
          styleName="headingMdBold"
          text={text("byod.simTitle")}
          customStyle={styles.title}
        />
        <SimRow sim={cart.sim} onPress={openSimChoice} />
      </View>
      <FulfillmentsModal isVisible={showFulfillments} onClose={() => update({ showFulfillments: false })} />
      <AtLowerEdge>
        <View style={styles.edge}>
          <ButtonWithSpinner
            testID={ids.ByodPdpCtaCardButton}
            text={data.labels?.addToCart || text("byod.addToCart")}
            buttonType={cart.isIncomplete ? ButtonType.DISABLED : ButtonType.BIG_BLUE}
            showSpinner={cart.isSending}
            onPress={cart.press}
          />
        </View>
      </AtLowerEdge>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  picture: { paddingVertical: Spacing.M, backgroundColor: colors.FLOATING_CARD },
  device: { padding: Spacing.M, backgroundColor: colors.FLOATING_CARD },
  title: { color: colors.HIGH_EMPHASIS },
  quiet: { color: colors.MEDIUM_EMPHASIS },
  sim: { gap: Spacing.S, padding: Spacing.M },
  edge: { padding: Spacing.M, backgroundColor: colors.FLOATING_CARD },
}));
