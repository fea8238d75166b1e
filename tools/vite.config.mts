// The app in the browser. Phones get theirs from Metro.
import react from "@vitejs/plugin-react";
import { defineConfig, type Plugin } from "vite";
import { librariesOptions, pictures, resolve, worklets } from "./browser.mts";
import { separableSources, separated } from "./libraries.mts";

/** What nearly every visit draws first. */
const DRAWN_FIRST = /\/app\/layout\/index\.ts$|\/features\/welcome\/|^geist-latin-\d+-normal/;

/** The page names what is drawn first, so that it need not wait for the scripts that ask for it. */
const preloads: Plugin = {
  name: "preloads",
  transformIndexHtml: {
    order: "post",
    handler(_html, { bundle = {}, chunk }) {
      const files = new Set<string>();
      const add = (name: string) => {
        const file = bundle[name];
        if (file?.type !== "chunk" || files.has(name)) return;
        files.add(name);
        file.imports.forEach(add);
      };
      for (const file of Object.values(bundle)) {
        const source = file.type === "chunk" ? file.facadeModuleId : file.names[0];
        if (!source || !DRAWN_FIRST.test(source)) continue;
        if (file.type === "chunk") add(file.fileName);
        else files.add(file.fileName);
      }
      if (chunk) for (const name of [chunk.fileName, ...chunk.imports]) files.delete(name);
      return [...files].map((name) => ({
        tag: "link",
        attrs: name.endsWith(".js")
          ? { rel: "modulepreload", crossorigin: true, href: `/${name}` }
          : { rel: "preload", as: "font", type: "font/woff2", crossorigin: true, href: `/${name}` },
        injectTo: "head" as const,
      }));
    },
  },
};

/**
 * Most of our files only declare things. Marked so, a file that nobody takes anything from is left out, and using a
 * button does not load what else lies in its room. A line that does something starts with none of these words, or
 * registers something on the way.
 */
const DOES_SOMETHING =
  /^(?!import|export|const|let|(async )?function|(abstract )?class|type|interface|declare|\/[/*]| \*|[\s>}\])`"]|$)|^(export )?const \w+ = register[A-Z]|^import "/m;

/** These are there to register what they hold, however they write it. */
const REGISTERS_ITSELF = /\/(state|texts|titles)\.ts$/;

const effects: Plugin = {
  name: "effects",
  enforce: "pre",
  transform: {
    filter: { id: { include: /\.tsx?$/, exclude: /node_modules/ } },
    handler: (code, id) => ({
      code,
      map: null,
      moduleSideEffects: REGISTERS_ITSELF.test(id) || DOES_SOMETHING.test(code),
    }),
  },
};

/** A change that reaches these starts the app anew; anything else is exchanged while it runs. */
const STARTS_ONCE = /\/node_modules\/|\/app\/(root|layout)\//;

/** Several files are read side by side, and libraries stay in the browser's cache while the app changes. */
const firstFiles = [
  { name: "react", test: /node_modules\/(react|react-dom|scheduler)\// },
  { name: "native", test: /node_modules\/react-native-web\//, tags: ["$initial" as const] },
  { name: "libraries", test: /node_modules\//, tags: ["$initial" as const] },
  { name: "start", tags: ["$initial" as const] },
].map((group, index) => ({ ...group, priority: 9 - index }));

/** Nearly all of the first scripts runs at once: told so, the browser compiles them while they arrive. */
const compileHint = ({ name, isEntry }: { name: string; isEntry: boolean }) =>
  isEntry || firstFiles.some((group) => group.name === name) ? "//# allFunctionsCalledOnLoad" : "";

export default defineConfig(({ command }) => ({
  cacheDir: "../.cache/vite-browser",
  publicDir: false,
  resolve: { ...resolve, alias: [...resolve.alias, ...separableSources] },
  plugins: [effects, ...separated, worklets, pictures, react({ refreshExclude: STARTS_ONCE }), preloads],
  define: {
    __DEV__: String(command === "serve"),
    "process.env.EXPO_OS": '"web"',
    // The page's own address tells it.
    "process.env.EXPO_PUBLIC_SITE_URL": "undefined",
    global: "globalThis",
  },
  optimizeDeps: { rolldownOptions: librariesOptions },
  build: {
    emptyOutDir: true,
    modulePreload: { polyfill: false },
    chunkSizeWarningLimit: Infinity,
    assetsInlineLimit: 0,
    reportCompressedSize: false,
    rolldownOptions: {
      output: { codeSplitting: { groups: firstFiles }, postBanner: compileHint },
      // Libraries mark components for servers that draw; nobody draws this app on a server.
      onLog: (level, log, report) => log.code !== "MODULE_LEVEL_DIRECTIVE" && report(level, log),
    },
  },
}));
