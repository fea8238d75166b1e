/*
 * Mirrors the platform's screen-reader state in one shared `Live` value, which stays false until
 * `init` has subscribed and a report has come in.
 */
import { onScreenReader } from "@quarvel/platform/accessibility";
import { osVersion } from "@quarvel/platform/device";
import { Live } from "./Live";

export class DeviceConfig {
  private readonly screenReader = new Live(false);
  private isListening = false;

  /**
   * Field initialisers run in order, so `screenReader` must stay above this line.
   */
  readonly useScreenReaderEnabled = this.screenReader.useValue;

  get isScreenReaderOn(): boolean {
    return this.screenReader.value;
  }

  static getOsVersion(): string {
    return osVersion();
  }

  init(): void {
    // Without this, a second call would register a second listener.
    if (this.isListening) return;
    this.isListening = true;
    onScreenReader((on) => {
      this.screenReader.value = on;
    });
  }
}

export const deviceConfig = new DeviceConfig();
