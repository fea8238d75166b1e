export async function setClipboard(text: string): Promise<void> {
  // Browsers offer the clipboard to secure pages only.
  if (navigator.clipboard) return navigator.clipboard.writeText(text);
  const area = document.createElement("textarea");
  area.value = text;
  area.style.cssText = "position: fixed; opacity: 0;";
  document.body.append(area);
  area.select();
  document.execCommand("copy");
  area.remove();
}
