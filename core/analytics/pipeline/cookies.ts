import { appConfig } from "@quarvel/core/config";
import { splitCookies, TOKEN_COOKIE_NAME, TOKEN_COOKIE_VALUE } from "@quarvel/core/network";
import { createCookieJar } from "@quarvel/platform/cookies";

const STACK_COOKIE = "azure_morvask_stack";

/** Lets builds of our own reach the test servers. */
export const getTokenCookie = (): string =>
  appConfig.isStoreBuild ? "" : `${TOKEN_COOKIE_NAME}=${TOKEN_COOKIE_VALUE}`;

/** Keeps what the collection service sets, apart from the app's other cookies. */
export class CookieHandler {
  private readonly jar = createCookieJar();
  private stack = "";

  async getCookieString(url: string): Promise<string> {
    const cookies = Object.entries(await this.jar.get(url));
    return cookies.map(([name, value]) => `${name}=${value}`).join("; ");
  }

  /** Tells which group of servers has served this app so far. */
  getAzureMorvaskStack(): string {
    return this.stack;
  }

  async store(url: string, setCookie = ""): Promise<void> {
    await Promise.all(splitCookies(setCookie).map((line) => this.jar.setFromResponse(url, line)));
    this.stack = (await this.jar.get(url))[STACK_COOKIE] ?? "";
  }
}
