import { vi } from "vitest";

/** The browser notices it, and no request arrives. Answers with what brings the connection back. */
export function loseConnection(): () => void {
  const losses = [
    vi.spyOn(navigator, "onLine", "get").mockReturnValue(false),
    vi.spyOn(globalThis, "fetch").mockRejectedValue(new TypeError("Failed to fetch")),
  ];
  return () => {
    for (const loss of losses) loss.mockRestore();
  };
}
