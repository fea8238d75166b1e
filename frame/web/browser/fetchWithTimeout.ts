/** The answer, or a failure once the time is up; the request itself goes on. */
export async function fetchWithTimeout(
  url: string,
  options: RequestInit = {},
  timeoutMs = 5000,
): Promise<Response> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeUp = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error("Request timed out")), timeoutMs);
  });
  const request = fetch(url, {
    method: "GET",
    redirect: "follow",
    ...options,
    headers: new Headers(options.headers),
  });
  return Promise.race([request, timeUp]).finally(() => clearTimeout(timer));
}
