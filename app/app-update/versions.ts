/** "10.2" is newer than "9.9.9"; a missing part counts as 0. */
export function isOlderVersion(installed: string, wanted = ""): boolean {
  const [have, want] = [installed, wanted].map((version) => version.split(".").map(Number));
  for (let part = 0; part < Math.max(have!.length, want!.length); part++) {
    const difference = (have![part] || 0) - (want![part] || 0);
    if (difference !== 0) return difference < 0;
  }
  return false;
}
