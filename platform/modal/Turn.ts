import { BehaviorSubject } from "rxjs";

/** The windows that are in each other's way, those that still close included. */
export const turns = new BehaviorSubject<readonly Turn[]>([]);

/** A window of a screen that is covered shows only later, and is in nobody's way until then. */
const SHOWN_WITHIN_MS = 1000;

/**
 * A window's time on the screen. iOS shows none beside another one, nor while another closes: it would never appear.
 * Only within another one it may open at once.
 */
export class Turn {
  /** Whether the window may show now. */
  isGiven = false;
  /** Whether the window opens or closes now. */
  isMoving = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly around: Turn | undefined,
    private readonly closingMs: number,
  ) {}

  isWithin(other: Turn): boolean {
    return this.around === other || this.around?.isWithin(other) === true;
  }

  /** Begins, unless another window is in the way. */
  take(): void {
    if (!turns.value.every((other) => this.isWithin(other))) return;
    this.isGiven = true;
    this.keep();
    this.isMoving = true;
    this.timer = setTimeout(this.end, SHOWN_WITHIN_MS);
  }

  /** For a window that has appeared. */
  keep(): void {
    if (!this.isGiven) return;
    clearTimeout(this.timer);
    this.isMoving = false;
    if (!turns.value.includes(this)) turns.next([...turns.value, this]);
  }

  /** For a window that closes now: iOS does not always tell when it has gone. */
  giveBack(): void {
    if (!this.isGiven) return;
    this.isGiven = false;
    this.isMoving = true;
    clearTimeout(this.timer);
    this.timer = setTimeout(this.end, this.closingMs);
  }

  readonly end = (): void => {
    clearTimeout(this.timer);
    if (turns.value.includes(this)) turns.next(turns.value.filter((other) => other !== this));
  };
}
