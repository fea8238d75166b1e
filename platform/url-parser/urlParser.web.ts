// Browsers bring their own URL and URLSearchParams.
export {};
