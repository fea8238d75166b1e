import type { VideoViewProps } from "@quarvel/platform/video";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { HeroCarouselVideoItem } from "./HeroCarouselVideoItem";

vi.mock("@quarvel/platform/video", () => ({
  VideoView: ({ source, isPaused, onEnd, onError }: VideoViewProps) => (
    <div>
      <p>{`${(source as { uri: string }).uri} ${isPaused ? "paused" : "playing"}`}</p>
      <button type="button" onClick={onEnd}>
        end
      </button>
      <button type="button" onClick={() => onError?.("gone")}>
        fail
      </button>
    </div>
  ),
}));

const PIXEL = "data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==";
const addresses = { video: "phone.mp4", videoFirstFrame: PIXEL, videoLastFrame: PIXEL };
const page = {
  video: { urls: { lightMode: addresses } },
  headerImage: { url: PIXEL, style: { width: 40, height: 40 } },
  title: "A phone for the dark",
  subtitle: "Night pictures without a flash",
  legal: "",
  carouselWidth: 389,
};
/**
 * The three situations a carousel can put a page in: alone in view, in view beside another page,
 * and out of view.
 */
const alone = { isVisibleInCarousel: true, isSingleVisibleInCarousel: true };
const beside = { isVisibleInCarousel: true, isSingleVisibleInCarousel: false };
const away = { isVisibleInCarousel: false, isSingleVisibleInCarousel: false };

it("plays only while it has the view to itself, and stays at its end until it was away", async () => {
  const screen = await render(<HeroCarouselVideoItem {...page} {...beside} />);
  await expect.element(screen.getByText("phone.mp4 paused")).toBeInTheDocument();
  await screen.rerender(<HeroCarouselVideoItem {...page} {...alone} />);
  await expect.element(screen.getByText("phone.mp4 playing")).toBeInTheDocument();

  // The overlay lies over the video, so the click is forced and does not wait for the button to be
  // uncovered.
  await screen.getByText("end").click({ force: true });
  // The page is still alone in view here, so the pause can only come from the video having ended.
  await expect.element(screen.getByText("phone.mp4 paused")).toBeInTheDocument();
  // Going out of view is what lets the video play again; the end would otherwise hold it paused.
  await screen.rerender(<HeroCarouselVideoItem {...page} {...away} />);
  await screen.rerender(<HeroCarouselVideoItem {...page} {...alone} />);
  await expect.element(screen.getByText("phone.mp4 playing")).toBeInTheDocument();
});

it("keeps its words when the video fails", async () => {
  const screen = await render(<HeroCarouselVideoItem {...page} {...alone} />);
  // Dispatched on the button itself, so it arrives whatever lies over it.
  screen
    .getByText("fail")
    .element()
    .dispatchEvent(new MouseEvent("click", { bubbles: true }));
  // The address is written by the video view alone, so its absence shows that the view was taken
  // away.
  await expect.element(screen.getByText(/phone.mp4/)).not.toBeInTheDocument();
  await expect.element(screen.getByText(page.title)).toBeVisible();
});
