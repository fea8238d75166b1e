export interface SpeechEvents {
  /** The words so far. */
  onPartialResult?(text: string): void;
  onResult?(text: string): void;
  onError?(error: { code: string; message: string }): void;
  onEnd?(): void;
}

export interface SpeechOptions {
  /** Such as "en-US". */
  locale: string;
  /** How long a silence ends the sentence; Android only. */
  silenceMs?: number;
}

/** Turns what the customer says into text. */
export interface SpeechRecognition {
  isAvailable(): Promise<boolean>;
  /** Android's installed recognisers; nothing where the system cannot tell. */
  services(): Promise<string[] | undefined>;
  /** Rejects when recognition cannot begin. The answer ends the subscription to the events. */
  start(options: SpeechOptions, events: SpeechEvents): Promise<() => void>;
  /** Ends listening and gives the result of what was said. */
  stop(): Promise<void>;
  /** Ends listening without a result. */
  cancel(): Promise<void>;
}
