import { getAppSelector } from "@quarvel/core/store";
import { selectedDeviceIconSourceSelector } from "@quarvel/features/buying/choice";
import { renderInApp } from "@quarvel/testing/screens";
import { useState } from "react";
import { expect, it } from "vitest";
import {
  AtLowerEdge,
  DeviceImagesCarouselWrapper,
  PhonePriceBar,
  PromoCarousel,
  PromoCarouselBanner,
  PurchasePage,
  priceAwaited,
} from ".";
import { deviceImagesTestIds } from "./pictures/testIds";
import { samplePromotions } from "./samplePromotions";

const picture = (number: number) => `/content/devices/6712A-${number}.svg`;

it("tells nine pictures by six dots, and the next steps which phone was chosen", async () => {
  const images = Array.from({ length: 9 }, (_, index) => picture(index + 1));
  const app = await renderInApp(<DeviceImagesCarouselWrapper images={images} />);
  await expect.element(app.getByRole("group", { name: "Device images carousel" })).toBeVisible();

  const dots = app.getByTestId(deviceImagesTestIds.indicator);
  expect(dots.elements().map(({ clientWidth }) => clientWidth)).toEqual([6, 6, 6, 6, 4, 2]);
  expect(getAppSelector(selectedDeviceIconSourceSelector)).toBe(picture(1));
});

it.each([
  { look: "newer", promotions: <PromoCarousel data={samplePromotions} /> },
  { look: "older", promotions: <PromoCarouselBanner promoBannerData={samplePromotions} /> },
])("opens an offer's details in the $look look, its steps numbered", async ({ promotions }) => {
  const app = await renderInApp(promotions);
  await app.getByText("Get $200 for bringing your phone").first().click();
  await expect.element(app.getByText("$200 for your own phone")).toBeVisible();
  await expect.element(app.getByText("3)")).toBeVisible();
  await expect.element(app.getByText("Credits end when the line does.")).toBeVisible();
});

it("leads from an offer without details to its page on the site", async () => {
  const app = await renderInApp(<PromoCarousel data={samplePromotions.slice(1)} />);
  await app.getByText("Save 25% on accessories").click();
  await expect
    .poll(() => app.links())
    .toMatchObject([{ url: expect.stringContaining("/buy/accessories"), forceWeb: true }]);
});

it("keeps the price at the lower edge while the cards above it scroll", async () => {
  const app = await renderInApp(
    <PurchasePage>
      <AtLowerEdge>
        <button type="button">Continue</button>
      </AtLowerEdge>
      <p>Plans</p>
    </PurchasePage>,
  );
  const top = (element: Element) => element.getBoundingClientRect().top;
  const button = app.getByRole("button", { name: "Continue" });
  await expect.element(button).toBeVisible();
  expect(top(button.element())).toBeGreaterThan(top(app.getByText("Plans").element()));
});

it("keeps the button when the price comes, so that no press is lost that has begun", async () => {
  function Phone() {
    const [hasPrice, setHasPrice] = useState(false);
    return (
      <PurchasePage awaited={priceAwaited()}>
        <button type="button" onClick={() => setHasPrice(true)}>
          Load
        </button>
        {hasPrice && <PhonePriceBar monthlyPrice={35.1} onPress={() => {}} />}
      </PurchasePage>
    );
  }
  const app = await renderInApp(<Phone />);
  const button = app.getByRole("button", { name: "Continue" });
  const awaited = await button.findElement();
  await app.getByRole("button", { name: "Load" }).click();
  await expect.element(app.getByText("$35.10")).toBeVisible();
  expect(button.element()).toBe(awaited);
});
