/** Serves the pipeline until its storage on the device is there. */
export class MemoryStorage {
  readonly storage = new Map<string, unknown>();

  get(key: string): unknown {
    return this.storage.get(key);
  }

  async set(key: string, value: unknown): Promise<void> {
    this.storage.set(key, value);
  }
}

/** First in, first out. */
export class MemoryQueue<T> {
  readonly elements: T[] = [];

  get length(): number {
    return this.elements.length;
  }

  enqueue(element: T): void {
    this.elements.push(element);
  }

  dequeue(): T | undefined {
    return this.elements.shift();
  }

  peek(): T | undefined {
    return this.elements[0];
  }

  isEmpty(): boolean {
    return this.elements.length === 0;
  }
}
