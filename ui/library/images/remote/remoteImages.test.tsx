/*
 * Checks in a browser which picture ends up on the screen when addresses are missing, broken, late
 * or of the wrong type. The first tests drive the two fallback components through their steps and
 * count the error calls. The later ones look at whether ImageOrSvg produced an svg element or an
 * image.
 */
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { svgCases } from "./accessoryPictures";
import { ImageOrSvg } from "./ImageOrSvg";
import { ImageSupportFallback } from "./ImageSupportFallback";
import { SvgUriSupportFallback } from "./SvgUriSupportFallback";

const PICTURE = `data:image/svg+xml,${encodeURIComponent(svgCases)}`;
const BROKEN = "data:image/png;base64,AAAA";

// The last row has two failures but one error, because onLocalError moves the state on without
// calling onError. The first row has no address to fail, so it counts none and skips the local
// picture.
it.each([
  { uri: "", local: PICTURE, shown: "notFound", errors: 0 },
  { uri: BROKEN, local: undefined, shown: "notFound", errors: 1 },
  { uri: BROKEN, local: PICTURE, shown: "local", errors: 1 },
  { uri: BROKEN, local: BROKEN, shown: "notFound", errors: 1 },
])("$uri with the stand-in $local ends in $shown", async ({ uri, local, shown, errors }) => {
  for (const Remote of [ImageSupportFallback, SvgUriSupportFallback]) {
    const onError = vi.fn();
    // An empty address stays empty for both components, so the first row tests the same case
    // twice.
    const address = Remote === SvgUriSupportFallback && uri ? "about:blank#.svg" : uri;
    const screen = await render(
      <Remote
        uri={address}
        height={24}
        testID="icon"
        accessibilityLabel="Case"
        fallbackLocalSource={local ? { uri: local } : undefined}
        onError={onError}
      />,
    );
    await vi.waitFor(() => expect(onError).toHaveBeenCalledTimes(errors));
    const end = shown === "local" ? screen.getByRole("img", { name: "Case" }) : undefined;
    await expect.element(end ?? screen.getByTestId("icon_not_found_image")).toBeInTheDocument();
    expect(onError).toHaveBeenCalledTimes(errors);
    await screen.unmount();
  }
});

it("shows the stand-in that came while the drawing was still loading", async () => {
  // Held open so that the new properties arrive before the failure does.
  const answer = Promise.withResolvers<Response>();
  const fetching = vi.spyOn(window, "fetch").mockReturnValue(answer.promise);
  const uri = "https://cdn.quarvel.example/case.svg";
  const screen = await render(<SvgUriSupportFallback uri={uri} height={24} accessibilityLabel="Case" />);
  await screen.rerender(
    <SvgUriSupportFallback
      uri={uri}
      height={24}
      accessibilityLabel="Case"
      fallbackLocalSource={{ uri: PICTURE }}
    />,
  );
  answer.reject(new TypeError("Failed to fetch"));
  await expect.element(screen.getByRole("img", { name: "Case" })).toBeInTheDocument();
  fetching.mockRestore();
});

// The rows show that the ending counts in either case, but not without a height nor with a query
// behind it.
it.each([
  { props: { sourceUrl: `${PICTURE}#.SVG`, height: 24 }, drawn: "svg" },
  { props: { sourceUrl: `${PICTURE}#.svg` }, drawn: "img" },
  { props: { sourceUrl: `${PICTURE}#.svg?v=2`, height: 24 }, drawn: "img" },
  { props: { source: PICTURE, height: 24 }, drawn: "img" },
  { props: { sourceUrl: { en: "a.svg" }, height: "tall", width: null, customStyles: "BLUE" }, drawn: "svg" },
  { props: { source: { uri: 5 }, resizeMode: "nonsense", fill: {} }, drawn: "svg" },
])("$props is drawn as $drawn", async ({ props, drawn }) => {
  // The cast lets values of the wrong type past the compiler, as in the last two rows.
  const screen = await render(<ImageOrSvg {...(props as object)} />);
  await expect
    .poll(() => screen.container.querySelector(`${drawn}, [style*="background-image"]`))
    .toBeTruthy();
  expect(Boolean(screen.container.querySelector("svg"))).toBe(drawn === "svg");
});

it("draws nothing without any source", async () => {
  const screen = await render(<ImageOrSvg height={24} />);
  expect(screen.container.childElementCount).toBe(0);
});
