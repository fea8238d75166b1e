import { canOpen, open } from "@quarvel/platform/links";

export interface LinkingService {
  /** Rejects where the system refuses. */
  openURL(url: string): Promise<void>;
  canOpenURL(url: string): Promise<boolean>;
}

/** Hands addresses to the operating system: to its browser, its dialler or another app. */
export const AOLinkingService: LinkingService = {
  openURL: (url) => open(url),
  canOpenURL: (url) => canOpen(url),
};
