/*
 * Holds the id of the phone in focus and passes each change on. The carousel writes it when it
 * comes to rest, while the page's card and the single items listen.
 */
import { sessionValue } from "@quarvel/core/session";

type Listener = (focusId: string) => void;

/** Tells which line's phone is in focus. Lines are named by their digits. */
class CarouselService {
  private readonly listeners = new Set<Listener>();
  private readonly focusId = sessionValue(() => "");

  getInstance = (): CarouselService => this;

  register = (listener: Listener): void => {
    this.listeners.add(listener);
  };

  unregister = (listener: Listener): void => {
    this.listeners.delete(listener);
  };

  getCurrentFocusId = (): string => this.focusId.value;

  updateCarouselFocusId = (id: string): void => {
    // Coming to rest on the same phone again tells nobody.
    if (id === this.focusId.value) return;
    this.focusId.value = id;
    // Goes through a copy, so a listener that registers or leaves meanwhile does not alter this
    // round.
    for (const listener of [...this.listeners]) listener(id);
  };
}

export const carouselService = new CarouselService();
