import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { network } from "@quarvel/core/network";

interface RefreshAnswer {
  content?: { status?: string };
}

/** Keeps the web session alive; false means that it has ended. */
export class RefreshBrenlow {
  async refresh(): Promise<boolean> {
    const { payload } = await network.sendRequest<RefreshAnswer | undefined>(
      appConfig.brenlowBaseUrl,
      API_ROUTES.GENERAL.refresh,
      // Links wait for this check, whoever is signed in by then.
      { outlivesSession: true },
    );
    // An empty success says nothing of an end, and would sign out whoever isn't remembered.
    return !payload || payload.content?.status === "Success";
  }
}

export const refreshBrenlow = new RefreshBrenlow();
