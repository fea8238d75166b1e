import { loginModule } from "@quarvel/frame/login/module";

/** What the map remembers on the phone outlives a sign-out, and the next customer may be another. */
export const customerKey = (name: string) => `${name}-${loginModule.getCredentials().userId}`;
