/** "$19.90"; nothing for what is no amount, since "$0.00" reads as free. */
export function formatPrice(amount: number | string | undefined | null): string {
  const value = amount === "" || amount === null ? Number.NaN : Number(amount);
  return Number.isFinite(value) ? `$${value.toFixed(2)}` : "";
}
