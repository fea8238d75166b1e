/*
 * Keeps the API domain in the store together with what follows from it: the test environment that
 * its subdomain belongs to, and developer tools that are on only for such an environment.
 */
import { parseWebAddress } from "@quarvel/core/utils/urls";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** The subdomains by which each test environment is known. */
const TEST_ENVIRONMENTS = { test2: ["test2", "finalstage"], test3: ["test3", "stage"] };

/**
 * Drops the last two labels, so test3.quarvel.example gives test3 and a bare two-label host gives
 * undefined.
 */
export const getURLSubdomain = (url: string): string | undefined =>
  parseWebAddress(url)?.hostname.split(".").slice(0, -2).join(".") || undefined;

export const environmentSlice = createSlice({
  name: "environment",
  initialState: { apiDomain: "", env: "", devToolsEnabled: false },
  reducers: {
    updateApiDomain(_state, { payload: apiDomain }: PayloadAction<string>) {
      const subdomain = getURLSubdomain(apiDomain) ?? "";
      const [env = ""] =
        Object.entries(TEST_ENVIRONMENTS).find(([, labels]) => labels.includes(subdomain)) ?? [];
      return { apiDomain, env, devToolsEnabled: env !== "" };
    },
  },
});

export const environmentAction = environmentSlice.actions;
