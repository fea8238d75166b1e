/** One kind of outside link: it says which links are its own, and opens them. */
export interface ExternalLinkHandler {
  shouldHandleLink: (url: string) => boolean | Promise<boolean>;
  handleLink: (url: string) => unknown;
}
