/** For tests, the site's cart: each purchase with the names of what it holds, and each of their prices. */
export async function siteCart() {
  const answer = await fetch("/buy/cart");
  const page = new DOMParser().parseFromString(await answer.text(), "text/html");
  const words = (section: Element, selector: string) =>
    Array.from(section.querySelectorAll(selector), ({ firstChild }) => firstChild?.textContent?.trim());
  return Array.from(page.querySelectorAll(".purchase"), (section) => ({
    names: words(section, "h2, .item > div"),
    prices: words(section, ".item .price"),
  }));
}
