/*
 * Sets up the scenes in which the details can be looked at: the security add-on's screen, loaded
 * and failed, the extenders' card, the loading placeholder and the product page. Scenes of a
 * registered screen go through `renderScreen` with a customer, whereas single components are put
 * into the app with `renderInApp`.
 */
import { BroadbandAddonDetailsPageSkeletonLoader } from "@quarvel/features/broadband/placeholder";
import { renderInApp, renderScreen, type Scenes } from "@quarvel/testing/screens";
import { ScrollView } from "react-native";
import { BroadbandExtendersDetailsCard, BroadbandProductDetailsPage } from ".";

const PICTURES = "/content/broadband";

/**
 * The features differ on purpose in their media: the first and third name only an `itemType`,
 * which leaves them to the drawing looked up by type, and the second also has a picture's address.
 * `easySetup` comes without a description, which the record allows.
 */
const Extenders = () => (
  <ScrollView>
    <BroadbandExtendersDetailsCard
      image={{ imageUrl: `${PICTURES}/extenders.svg` }}
      title="Wi-Fi in every corner"
      description="An extender carries your gateway's signal to the rooms that it does not reach by itself."
      disclaimer="Speeds depend on walls, distance and your devices."
      extenderCoverageList={{
        title: "Why it helps",
        features: [
          {
            title: "One network",
            description: "Walk on. Your call goes on.",
            media: { itemType: "SEAMLESS_CONNECTION" },
          },
          {
            title: "No dead zones",
            description: "Upstairs, in the garage, on the porch.",
            media: { itemType: "NO_DEAD_ZONES", remoteImageUrl: `${PICTURES}/everyRoom.svg` },
          },
          { title: "Ready in minutes", description: "The app helps.", media: { itemType: "QUICK_SETUP" } },
        ],
      }}
      easySetup={{
        title: "Set it up yourself",
        steps: ["Plug it in halfway to the weak room.", "Follow the steps in the app."],
      }}
    />
  </ScrollView>
);

/**
 * `satisfies` checks the object against `Scenes` and still keeps the exact type of its keys.
 */
export default {
  vexlon: () => renderScreen("BasicVexlonDetails", { customer: "jane" }),
  // The 503 is tied to the skeleton page's GET request, so the screen opens but its content does
  // not arrive.
  vexlonFailed: () =>
    renderScreen("BasicVexlonDetails", {
      customer: "jane",
      faults: [{ route: "GET *skeleton-page*", status: 503 }],
    }),
  extenders: () => renderInApp(<Extenders />),
  loading: () => renderInApp(<BroadbandAddonDetailsPageSkeletonLoader />),
  productPage: () =>
    renderInApp(
      <BroadbandProductDetailsPage skeletonPageName="broadband-product-details" buyflowSessionManager={{}} />,
    ),
} satisfies Scenes;
