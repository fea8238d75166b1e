// How the built app is cut into files, and when the browser learns that it needs them.
import type { ModulePreloadOptions, Plugin, Rolldown } from "vite";

/** Several files are read side by side, and libraries stay in the browser's cache while the app changes. */
export const firstFiles = [
  { name: "react", test: /node_modules\/(react|react-dom|scheduler)\// },
  { name: "native", test: /node_modules\/react-native-web\//, tags: ["$initial" as const] },
  { name: "libraries", test: /node_modules\//, tags: ["$initial" as const] },
  { name: "start", tags: ["$initial" as const] },
  // What nearly every visit draws first, with all that it imports: left alone it falls into fifty small files.
  { name: "welcome", test: /\/app\/layout\/index\.ts$|\/features\/welcome\/(?!older\/)/ },
].map((group, index) => ({ ...group, priority: 9 - index }));

const FIRST_FONTS = /^geist-latin-\d+-normal/;

type Chunk = Pick<Rolldown.OutputChunk, "name" | "isEntry">;

const isFirst = ({ name, isEntry }: Chunk) => isEntry || firstFiles.some((group) => group.name === name);

/** Nearly all of the first scripts runs at once: told so, the browser compiles them while they arrive. */
export const compileHint = (chunk: Chunk) => (isFirst(chunk) ? "//# allFunctionsCalledOnLoad" : "");

/** The page names what is drawn first, so that it need not wait for the scripts that ask for it. */
const preloads: Plugin = {
  name: "preloads",
  transformIndexHtml: {
    order: "post",
    handler: (html, { bundle = {} }) =>
      Object.values(bundle)
        .filter((file) => (file.type === "chunk" ? isFirst(file) : FIRST_FONTS.test(file.names[0] ?? "")))
        .filter(({ fileName }) => !html.includes(fileName))
        .map(({ type, fileName }) => ({
          tag: "link",
          attrs:
            type === "chunk"
              ? { rel: "modulepreload", crossorigin: true, href: `/${fileName}` }
              : { rel: "preload", as: "font", type: "font/woff2", crossorigin: true, href: `/${fileName}` },
          injectTo: "head" as const,
        })),
  },
};

/**
 * Vite would write beside each `import()` all the files that it leads to. For the features' modules these lists
 * would stand in the first scripts, and grow with every screen: `importsAhead` takes their place.
 */
export const modulePreload: ModulePreloadOptions = {
  polyfill: false,
  resolveDependencies: (_file, files, { hostType }) => (hostType === "html" ? files : []),
};

/** A file that is loaded on use names what its imports import, so that all of it is asked for in one go. */
const importsAhead: Plugin = {
  name: "imports-ahead",
  generateBundle(_options, bundle) {
    const later = new Map<string, Rolldown.OutputChunk>();
    for (const file of Object.values(bundle))
      if (file.type === "chunk" && !isFirst(file)) later.set(file.fileName, file);
    const askedFor = Object.values(bundle).flatMap((file) =>
      file.type === "chunk" ? file.dynamicImports : [],
    );

    for (const chunk of later.values()) {
      if (!askedFor.includes(chunk.fileName)) continue;
      const reached = new Set([chunk.fileName]);
      for (const name of reached) for (const next of later.get(name)?.imports ?? []) reached.add(next);
      const unnamed = [...reached]
        .slice(1)
        .filter((name) => later.has(name) && !chunk.imports.includes(name));
      // After the file's own imports, which have run all of these by then: the order of running stays.
      chunk.code += `\n${unnamed.map((name) => `import"/${name}";`).join("")}`;
    }
  },
};

export const loading = [preloads, importsAhead];
