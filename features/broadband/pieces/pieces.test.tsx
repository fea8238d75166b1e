/*
 * Mounts add-on and media pieces in the app's test screen and checks them by what a user sees and
 * by what their callbacks receive. The tests use small owners holding state, so that a change of
 * props comes by a press, as in a real page. Pictures that fail are named by paths meant to yield
 * nothing, and the tests wait for the result, since loading ends later than rendering.
 */
import { renderInApp } from "@quarvel/testing/screens";
import { getImageUriFromSource } from "@quarvel/ui/design-system/media";
import { useState } from "react";
import { Text } from "react-native";
import { expect, it, vi } from "vitest";
import {
  BroadbandAddonButtonSelectableContentContainer,
  BuyflowImage,
  BuyflowMedia,
  requireBuyflowDefaultAsset,
} from ".";

it("an add-on shows a press at once, and what its owner says of it afterwards", async () => {
  // This mock records calls but doesn't touch the owner's state, so `isSelected` stays true
  // through both presses and the button must keep the pressed state itself.
  const onSelectionChange = vi.fn();
  function Owner() {
    const [isSelected, setIsSelected] = useState(true);
    return (
      <>
        <BroadbandAddonButtonSelectableContentContainer {...{ isSelected, onSelectionChange }}>
          <Text>Home tech protection</Text>
        </BroadbandAddonButtonSelectableContentContainer>
        <Text onPress={() => setIsSelected(!isSelected)}>The cart has changed</Text>
      </>
    );
  }
  const app = await renderInApp(<Owner />);
  const button = app.getByRole("button", { name: "Home tech protection" });
  await expect.element(button).toHaveAttribute("aria-pressed", "true");
  await button.click();
  await expect.element(button).toHaveAttribute("aria-pressed", "false");
  await button.click();
  expect(onSelectionChange.mock.calls).toEqual([[false], [true]]);
  // The owner's value goes from true to false here, while the button's own went false and then
  // true, so the last check proves that a changed prop wins.
  await app.getByText("The cart has changed").click();
  await expect.element(button).toHaveAttribute("aria-pressed", "false");
});

it.each([
  { picture: "picture that is missing", remoteImageUrl: undefined },
  { picture: "picture that does not load", remoteImageUrl: "/content/broadband/none.png" },
  { picture: "drawing that does not load", remoteImageUrl: "/content/broadband/none.svg" },
])("the app's own stands in for a $picture", async ({ remoteImageUrl }) => {
  const onError = vi.fn();
  const uri = getImageUriFromSource(requireBuyflowDefaultAsset());
  await renderInApp(
    <BuyflowImage
      {...{ remoteImageUrl, onError }}
      width={80}
      height={80}
      fallbackLocalSource={requireBuyflowDefaultAsset()}
    />,
  );
  await expect.poll(() => document.querySelector(`img[src="${uri}"]`)).not.toBeNull();
  // Holds for the undefined address too: having no picture at all is reported once, like a failed
  // load.
  expect(onError).toHaveBeenCalledOnce();
});

it("media that failed are tried again once the server names others", async () => {
  function Offer() {
    const [name, setName] = useState("none");
    return (
      <>
        <Text onPress={() => setName("security")}>Another offer</Text>
        <BuyflowMedia
          media={{ remoteImageUrl: `/content/broadband/${name}.svg` }}
          style={{ width: 80, height: 80 }}
          renderFallback={() => <Text>No picture</Text>}
        />
      </>
    );
  }
  const app = await renderInApp(<Offer />);
  await expect.element(app.getByText("No picture")).toBeVisible();
  // The address now ends in `security.svg` instead of `none.svg`, and the same mounted component
  // must drop its remembered failure.
  await app.getByText("Another offer").click();
  await expect.element(app.getByText("No picture")).not.toBeInTheDocument();
});
