import { renderInApp, type Scenes } from "@quarvel/testing/screens";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import {
  ColorsPalettePicker,
  DeviceDetailsCard,
  DeviceImagePlaceholder,
  DeviceImagesCarouselWrapper,
  OptionRow,
  PriceBar,
  PromoBannerClickable,
  PromoCarousel,
  PromoCarouselBanner,
} from ".";
import { samplePromotions } from "./samplePromotions";

const PICTURES = Array.from({ length: 9 }, (_, index) => `/content/devices/6712A-${index + 1}.svg`);
const COLORS = ["#2F6F96", "#4B5863", "#D07C68"].map((htmlColor) => ({ htmlColor }));
const nothing = () => {};

function Page({ children }: { children: ReactNode }) {
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  return <View style={{ gap: Space.md, paddingVertical: Space.lg, backgroundColor }}>{children}</View>;
}

function Options() {
  const [capacity, setCapacity] = useState("256 GB");
  const option = (title: string, price: string) => ({
    title,
    price,
    priceNote: "per month",
    isChosen: title === capacity,
    onPress: () => setCapacity(title),
  });
  return (
    <Page>
      <ColorsPalettePicker colors={COLORS} selectedColor="#4B5863" onColorSelected={nothing} />
      <View style={{ gap: Space.xs, paddingHorizontal: Space.lg }}>
        <OptionRow {...option("256 GB", "$35.10")} />
        <OptionRow {...option("512 GB", "$38.10")} />
        <OptionRow {...option("1 TB", "$44.10")} isSoldOut />
        <OptionRow {...option("Trade in a Lumo 10", "$10.00")} subtitle="Estimated value $360" isSaving />
      </View>
      <PriceBar
        monthlyPrice="$25.10"
        formerPrice="$35.10"
        todayText="$0.00 today, plus tax"
        buttonLabel="Continue"
        onPress={nothing}
      />
    </Page>
  );
}

export default {
  pictures: () =>
    renderInApp(
      <Page>
        <DeviceImagesCarouselWrapper images={PICTURES} />
        <DeviceImagePlaceholder />
      </Page>,
    ),
  options: () => renderInApp(<Options />),
  promotions: () =>
    renderInApp(
      <Page>
        <View style={{ paddingHorizontal: Space.lg }}>
          <PromoCarousel data={samplePromotions} />
          <PromoCarousel data={samplePromotions.slice(0, 1)} />
        </View>
        <PromoCarouselBanner promoBannerData={samplePromotions} />
        <PromoCarouselBanner promoBannerData={samplePromotions.slice(0, 1)} />
        <PromoBannerClickable eyebrow="Included with every plan" shouldDisplayIcon={false} isStandalone />
      </Page>,
    ),
  devices: () =>
    renderInApp(
      <Page>
        <View style={{ gap: Space.md, paddingHorizontal: Space.lg }}>
          <DeviceDetailsCard
            selectedDeviceIconSource={PICTURES[0]}
            manufacturer="Lumo"
            model="Lumo 12"
            Color="Harbor"
            selectedCapacity="256 GB"
          />
          <DeviceDetailsCard model="Your own phone" />
        </View>
      </Page>,
    ),
} satisfies Scenes;
