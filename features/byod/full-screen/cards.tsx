/*
 * Draws the four cards of the newer product page: the phone's name, its picture, the promotions,
 * and the cart button with the SIM choice. Texts and pictures come as props, while the phone
 * itself is read from the page state that the product page fills at the start. The last card also
 * writes to that state, because whether the SIM sheet is open is kept there.
 */
import type { ByodDeviceDetails } from "@quarvel/features/buying/choice";
import { AtLowerEdge, PromoCarousel, type Promotion } from "@quarvel/features/buying/pieces";
import { useSkeletonPageActions, useSkeletonPageSelectMany } from "@quarvel/frame/pages/page-builder/state";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { EdgeBar, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { DevicePicture } from "../DevicePicture";
import { FulfillmentsModal } from "../sim/FulfillmentsModal";
import { SimRow } from "../sim/SimRow";
import { byodPdpTestIds as ids } from "../testIds";
import { text } from "../texts";
import { type ByodCartCardData, useAddToCart } from "../to-cart/useAddToCart";

/**
 * Shared by the name card and the cart card. It stands outside them, so each render passes the
 * same function.
 */
const deviceDetails = (page: { deviceDetails?: ByodDeviceDetails }) => page.deviceDetails;

export function PdpDeviceInfoFSCard({ title }: { title?: string }) {
  const { device } = useSkeletonPageSelectMany({ device: deviceDetails });
  return (
    <View testID={ids.ByodPdpDeviceInfoCard} style={placed.words}>
      <Words styleName="bodyXsRegular" color="textBodySubtle" text={title} />
      <Words isTitle styleName="headingXlBold" text={device?.deviceFriendlyName} />
    </View>
  );
}

export const PdpImageFSCard = ({ imageUrl }: { imageUrl?: string }) => (
  <View style={placed.picture}>
    <DevicePicture uri={imageUrl} />
  </View>
);

/**
 * A missing list counts as empty, and an empty one draws nothing at all, so its padding leaves no
 * gap on the page.
 */
export function PdpPromoCarouselFSV3Card({ promoCard = [] }: { promoCard?: Promotion[] }) {
  if (promoCard.length === 0) return null;
  return (
    <View testID={ids.ByodPdpPromotionCard} style={placed.promotions}>
      <PromoCarousel data={promoCard} />
    </View>
  );
}

/**
 * Joins the SIM row, the SIM sheet and the cart button around one useAddToCart. The hook gets
 * openSimChoice as well, so it can open the same sheet that a press on the row opens. What the
 * button shows, incomplete or busy, comes from the hook alone.
 */
export function PdpCtaFSCard(data: ByodCartCardData) {
  const { updatePageState } = useSkeletonPageActions();
  const { device, isNonWirelessUser, isFulfillmentsVisible } = useSkeletonPageSelectMany({
    device: deviceDetails,
    // The cast is not checked at run time. It names the two forms that the flow's params allow: a
    // boolean, or a text from a link.
    isNonWirelessUser: (page) => page.isNonWirelessUser as boolean | string | undefined,
    // A value that isn't set yet becomes false, which keeps the sheet closed.
    isFulfillmentsVisible: (page) => !!page.isFulfillmentsVisible,
  });
  // Opening and closing both go through the page state and not through local state, so the page's
  // initialState decides how the sheet starts.
  const showSimChoice = (isVisible: boolean) => updatePageState({ isFulfillmentsVisible: isVisible });
  const openSimChoice = () => showSimChoice(true);
  const cart = useAddToCart({ deviceDetails: device, isNonWirelessUser }, data, openSimChoice);
  return (
    <View testID={ids.ByodPdpCtaCard}>
      <View style={placed.sim}>
        <Words isTitle styleName="headingLgBold" text={text("byod.simTitle")} />
        <SimRow sim={cart.sim} onPress={openSimChoice} />
      </View>
      <FulfillmentsModal isVisible={isFulfillmentsVisible} onClose={() => showSimChoice(false)} />
      <AtLowerEdge>
        <EdgeBar>
          <Button
            testID={ids.ByodPdpCtaCardButton}
            label={data.labels?.addToCart || text("byod.addToCart")}
            isIncomplete={cart.isIncomplete}
            showSpinner={cart.isSending}
            onPress={cart.press}
          />
        </EdgeBar>
      </AtLowerEdge>
    </View>
  );
}

/**
 * The promotions have padding on the left only, which lets the carousel run on to the right edge.
 */
const placed = StyleSheet.create({
  picture: { paddingTop: Space.md },
  words: { width: "100%", alignItems: "flex-start", paddingHorizontal: Space.lg, paddingTop: Space.md },
  promotions: { paddingLeft: Space.lg, paddingTop: Space.md },
  sim: { gap: Space.sm, padding: Space.lg },
});
