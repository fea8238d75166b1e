import type { LinkDescriptor } from "@quarvel/frame/navigation/links";

export interface WebViewCloseObserver {
  update: (event: WebViewClosedSubject) => void;
}

/** Tells its observers that a web view has closed; `link` is what it had opened, with its absolute address. */
export class WebViewClosedSubject {
  link: LinkDescriptor | undefined;
  private readonly observers = new Set<WebViewCloseObserver>();

  attach(observer: WebViewCloseObserver) {
    this.observers.add(observer);
  }

  detach(observer: WebViewCloseObserver) {
    this.observers.delete(observer);
  }

  notify() {
    for (const observer of [...this.observers]) observer.update(this);
  }
}
