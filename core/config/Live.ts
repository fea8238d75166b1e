import { useSyncExternalStore } from "react";
import { BehaviorSubject, type Observable } from "rxjs";

/** One current value that code can read and write, streams can follow and screens can draw. */
export class Live<T> {
  private readonly subject: BehaviorSubject<T>;
  readonly changes$: Observable<T>;

  constructor(initial: T) {
    this.subject = new BehaviorSubject(initial);
    this.changes$ = this.subject.asObservable();
  }

  get value(): T {
    return this.subject.value;
  }

  set value(value: T) {
    this.subject.next(value);
  }

  /** The value while drawing; the component draws again when it changes. */
  readonly useValue = (): T => useSyncExternalStore(this.subscribe, this.read, this.read);

  private readonly read = () => this.subject.value;

  private readonly subscribe = (onChange: () => void) => {
    const subscription = this.subject.subscribe(onChange);
    return () => subscription.unsubscribe();
  };
}
