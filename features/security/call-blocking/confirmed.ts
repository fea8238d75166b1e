/** A hotel's sign-in page is an answer too, but only the service itself can say that a change was made. */
export function isConfirmed(answer: string | undefined): boolean {
  try {
    return JSON.parse(answer ?? "")?.status === "SUCCESS";
  } catch {
    return false;
  }
}
