export async function requestReview(): Promise<boolean> {
  return false;
}
