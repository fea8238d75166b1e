/*
 * Runs the carousel in a browser, where setting `scrollLeft` stands for a swipe. `Owner` is the
 * parent that holds the index: what a swipe reports comes back as `currentIndex`. Five cards of
 * 100 in a view of 200 let the row scroll to 5 × 100 − 200 = 300 at most, which several cases rest
 * on.
 */
import { carouselCardsListTestId } from "@quarvel/ui/library/test-ids";
import { useState } from "react";
import { View } from "react-native";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { Card } from "./Card";
import { Carousel, type CarouselProps } from "./Carousel";

const cards = [0, 1, 2, 3, 4];

function Owner({
  told,
  index = 0,
  ...props
}: Partial<CarouselProps> & { told: (index: number) => void; index?: number }) {
  // Undefined until the first swipe; up to then the `index` prop decides, afterwards the swiped
  // card does.
  const [swiped, setSwiped] = useState<number>();
  return (
    <View style={{ width: 200 }}>
      <Carousel
        {...props}
        cards={cards}
        cardWidth={100}
        currentIndex={swiped ?? index}
        onCardIndexChange={(next) => {
          told(next);
          setSwiped(next);
        }}
      >
        {cards.map((card) => (
          <View key={card} style={{ width: 100, height: 40 }} />
        ))}
      </Carousel>
    </View>
  );
}

it("tells which card a swipe leads to, and passes every scroll on", async () => {
  const told = vi.fn();
  const onScroll = vi.fn();
  const screen = await render(<Owner told={told} onScroll={onScroll} />);
  screen.getByTestId(carouselCardsListTestId).element().scrollLeft = 200;
  // An offset of 200 at 100 a card is card 2. Comparing the whole list of calls also shows that it
  // was told just once.
  await vi.waitFor(() => expect(told.mock.calls).toEqual([[2]]));
  expect(onScroll.mock.lastCall?.[0].nativeEvent.contentOffset.x).toBe(200);
});

it("goes where its owner wants, without telling of the cards on the way", async () => {
  const told = vi.fn();
  const screen = await render(<Owner told={told} index={1} />);
  const row = screen.getByTestId(carouselCardsListTestId).element();
  await expect.poll(() => row.scrollLeft).toBe(100);
  await screen.rerender(<Owner told={told} index={3} />);
  await expect.poll(() => row.scrollLeft).toBe(300);
  // The way from 100 to 300 leads past card 2, which must not be told either.
  expect(told).not.toHaveBeenCalled();
});

it("follows a swipe back from the last card, which cannot come to the start of a wide view", async () => {
  const told = vi.fn();
  const screen = await render(<Owner told={told} />);
  const row = screen.getByTestId(carouselCardsListTestId).element();
  await screen.rerender(<Owner told={told} index={4} />);
  // Card 4 would start at 400, but the row ends at 300.
  await expect.poll(() => row.scrollLeft).toBe(300);
  row.scrollLeft = 100;
  await vi.waitFor(() => expect(told.mock.calls).toEqual([[1]]));
});

// A swipe is 200 wide and five cards make three of them. With a last swipe of 100 the row is 500
// long and ends at 300; widened to 200, it is 600 long and ends at 400.
it.each([
  { handleOddCards: false, end: 300 },
  { handleOddCards: true, end: 400 },
])("two cards a swipe end at $end", async ({ handleOddCards, end }) => {
  const told = vi.fn();
  const screen = await render(<Owner told={told} cardsPerSwipe={2} handleOddCards={handleOddCards} />);
  const row = screen.getByTestId(carouselCardsListTestId).element();
  row.scrollLeft = 1000;
  await expect.poll(() => row.scrollLeft).toBe(end);
  // Either end counts as the third swipe, at position 2, whose first card is 2 × 2 = 4.
  await vi.waitFor(() => expect(told).toHaveBeenLastCalledWith(4));
});

it("keeps the last card as large as the others", async () => {
  const screen = await render(<Card isLast width={300} height={80} />);
  expect(screen.getByTestId("storeCard").element().clientWidth).toBe(390);
  expect(screen.getByTestId("containerStoreCard").element().clientWidth).toBe(290);
});
