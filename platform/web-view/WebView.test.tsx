import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { WebView, type WebViewHandle } from ".";

const pageOf = (html: string) => URL.createObjectURL(new Blob([html], { type: "text/html" }));
const frame = () => document.querySelector("iframe")!;

it("hears a page of our own, runs scripts in it and may stop where it goes", async () => {
  const onMessage = vi.fn();
  const onShouldStartLoad = vi.fn(() => false);
  const onLoadEnd = vi.fn();
  const view: { current: WebViewHandle | null } = { current: null };
  await render(
    <WebView
      ref={view}
      source={{ uri: pageOf("<title>Bill</title><a href='native://home'>home</a>") }}
      injectedJavaScript="ReactNativeWebView.postMessage('loaded')"
      {...{ onMessage, onShouldStartLoad, onLoadEnd }}
    />,
  );
  await vi.waitFor(() => expect(onMessage).toHaveBeenCalledWith(expect.objectContaining({ data: "loaded" })));
  expect(onLoadEnd).toHaveBeenCalledWith(expect.objectContaining({ title: "Bill", loading: false }));

  view.current?.injectJavaScript("document.querySelector('a').click()");
  await vi.waitFor(() =>
    expect(onShouldStartLoad).toHaveBeenCalledWith(expect.objectContaining({ url: "native://home" })),
  );
  view.current?.injectJavaScript(`location.href = "${location.origin}/acctmgmt/deeplink?action=home"`);
  await vi.waitFor(() =>
    expect(onShouldStartLoad).toHaveBeenCalledWith(
      expect.objectContaining({ url: expect.stringContaining("/acctmgmt/deeplink?action=home") }),
    ),
  );
  expect(frame().contentDocument?.title).toBe("Bill");
});

it("shows an HTML text shut off from the app, with messages and links all the same", async () => {
  localStorage.setItem("secret", "1");
  const onMessage = vi.fn();
  const onShouldStartLoad = vi.fn(() => false);
  const html = `<!DOCTYPE html><a href="https://quarvel.example/terms">terms</a><script>
    let seen; try { seen = localStorage.getItem("secret"); } catch { seen = "shut off"; }
    ReactNativeWebView.postMessage(seen + " " + document.compatMode);
    document.querySelector("a").click();
  </script>`;
  await render(<WebView source={{ html }} {...{ onMessage, onShouldStartLoad }} />);
  await vi.waitFor(() => expect(onMessage).toHaveBeenCalled());
  expect(onMessage.mock.calls[0]?.[0].data).toBe("shut off CSS1Compat");
  await vi.waitFor(() =>
    expect(onShouldStartLoad).toHaveBeenCalledWith(
      expect.objectContaining({ url: "https://quarvel.example/terms", isClick: true }),
    ),
  );
});

it("does not hear a page that has replaced the text", async () => {
  const onMessage = vi.fn();
  const html = `<a href="${location.origin}/elsewhere">on</a><script>document.querySelector("a").click()</script>`;
  await render(<WebView source={{ html }} onMessage={onMessage} />);
  await vi.waitFor(() => expect(frame().src).toContain("/elsewhere"));
  window.dispatchEvent(new MessageEvent("message", { source: frame().contentWindow, data: "sign out" }));
  expect(onMessage).not.toHaveBeenCalled();
});

it("leads from one place of a foreign text to another", async () => {
  const html = `<a href="#end">Fees</a><p style="height: 3000px"></p><h2 id="end">Fees</h2>`;
  await render(<WebView source={{ html }} isUntrusted style={{ height: 300 }} />);
  await vi.waitFor(() => expect(frame().contentDocument?.querySelector("a")).toBeTruthy());
  await vi.waitFor(() => {
    frame().contentDocument?.querySelector("a")?.click();
    expect(frame().contentWindow?.scrollY).toBeGreaterThan(0);
  });
  expect(frame().contentWindow?.location.href).toBe("about:srcdoc");
});
