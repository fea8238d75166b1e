export const FiberAddonsNoLumaroProPage = () => null;
export const FiberAddonsOptionalLumaroProPage = () => null;
export const FiberAddonsIncludedLumaroProPage = () => null;
