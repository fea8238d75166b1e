/*
 * Sets up three scenes with sample content: one page of assorted pieces and the feature list in
 * each of its two variants. Each scene goes through renderInApp, and the shared Page gives them
 * all the same ground and spacing.
 */
import { SkeletonPageProvider } from "@quarvel/frame/pages/skeleton-page/context";
import { renderInApp, type Scenes } from "@quarvel/testing/screens";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { View } from "react-native";
import {
  BroadbandAddonButton,
  BroadbandAddonButtonMode,
  BroadbandBottomRoundedImage,
  BroadbandOfferMediaFeatureList,
  BuyFlowTitleCard,
  BuyflowItemList,
  BuyflowVideo,
  type OfferMediaFeature,
  requireBuyflowDefaultAsset,
  VexlonLogo,
} from ".";

const PICTURES = "/content/broadband";
/**
 * The first and last frames use the same still.
 */
const FILM = {
  video: "/content/films/setup.mp4",
  videoFirstFrame: "/content/films/setup.jpg",
  videoLastFrame: "/content/films/setup.jpg",
};
/**
 * The path names no fill of its own, so it can inherit the colour that the card passes. It leaves
 * 16 units free on every side of the 96-unit box.
 */
const SQUARE = '<svg viewBox="0 0 96 96"><path d="M16 16h64v64H16Z"/></svg>';

function Page({ children }: { children: ReactNode }) {
  const backgroundColor = useColors("BACKGROUND");
  return <View style={{ gap: Spacing.M, paddingBottom: Spacing.L, backgroundColor }}>{children}</View>;
}

/**
 * The second item has no remote picture and so shows the default asset. The buttons are made from
 * the mode values, so a new mode appears here without a change, and the video is told not to play.
 */
function Basics() {
  const { BACKGROUND, HIGH_EMPHASIS } = useColors();
  const content = (text: string) => (
    <View style={{ padding: Spacing.M }}>
      <TextWithStyle styleName="subtitleMedium" text={text} customStyle={{ color: HIGH_EMPHASIS }} />
    </View>
  );
  return (
    <SkeletonPageProvider id="look">
      <Page>
        <BroadbandBottomRoundedImage
          imageProps={{ remoteImageUrl: `${PICTURES}/everyRoom.svg`, aspectRatio: 4 / 3 }}
          bottomConcavedBackgroundColor={BACKGROUND}
        />
        <BuyFlowTitleCard title="Choose your extras" />
        <View style={{ gap: Spacing.M, paddingHorizontal: Spacing.M }}>
          <VexlonLogo />
          <BuyflowItemList
            itemList={[
              { title: "Gateway", subtitle: "Included", remoteImageUrl: `${PICTURES}/firewall.svg` },
              {
                title: "Wi-Fi extender",
                subtitle: "$5.00/mo.",
                fallbackLocalSource: requireBuyflowDefaultAsset(),
              },
            ]}
            subItemsText="Equipment must be returned when the service ends."
          />
          {Object.values(BroadbandAddonButtonMode).map((mode) => (
            <BroadbandAddonButton
              key={mode}
              mode={mode}
              selectableContent={content("Home tech protection · $25.00/mo.")}
              nonSelectableContent={content("Wi-Fi extender · included")}
            />
          ))}
        </View>
        <BuyflowVideo videoData={{ lightModeUris: FILM }} shouldPlayVideo={false} />
      </Page>
    </SkeletonPageProvider>
  );
}

/**
 * Covers three cases: two gradient colours, one colour, and none. The empty media object has no
 * address, so it takes the fallback path just like the last feature, which has no media at all. A
 * single colour serves as both ends of its gradient and gives an even ground.
 */
const FEATURES: OfferMediaFeature[] = [
  {
    data: {
      title: "Guards every device",
      description: "Phones, laptops, cameras, even the light bulbs.",
      disclaimer: "No security service stops every threat.",
      media: { remoteImageUrl: `${PICTURES}/devices.svg` },
    },
    gradientColorsKey: ["ALWAYS_QUARVEL_BLUE", "ALWAYS_COBALT"],
    textColorKey: "ALWAYS_HIGH_EMPHASIS_REV",
  },
  {
    data: { title: "Its picture is missing", description: "A drawing stands in for it.", media: {} },
    gradientColorsKey: ["BLUE"],
    textColorKey: "HIGH_EMPHASIS_REV",
  },
  { data: { title: "On a plain card", description: "Without colours of its own." } },
];

/**
 * The polaroid scene keeps only the data of each feature, which drops the colour keys and lets
 * that variant's defaults show. The plain strings fit because the variant type is a union of
 * literals, not an enum.
 */
const lists = (variantType: "gradient" | "polaroid") => (
  <Page>
    <BroadbandOfferMediaFeatureList
      itemsData={variantType === "gradient" ? FEATURES : FEATURES.map(({ data }) => ({ data }))}
      getItemFallbackSvgXml={() => SQUARE}
      variantType={variantType}
    />
  </Page>
);

/**
 * The satisfies check holds the object to Scenes while keeping its exact keys in the type.
 */
export default {
  basics: () => renderInApp(<Basics />),
  gradientFeatures: () => renderInApp(lists("gradient")),
  polaroidFeatures: () => renderInApp(lists("polaroid")),
} satisfies Scenes;
