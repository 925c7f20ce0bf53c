// Builds the web application into dist/, with the service worker that lets it open without a network.
import { spawnSync } from "node:child_process";
import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { gzipSync } from "node:zlib";
import { generateSW } from "workbox-build";

const exported = spawnSync("npx", ["expo", "export", "--platform", "web", "--output-dir", "dist"], {
  stdio: "inherit",
  env: { ...process.env, EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1" },
});
if (exported.status !== 0) process.exit(exported.status ?? 1);

const files = readdirSync("dist", { recursive: true }).map((path) => path.replaceAll("\\", "/"));

// Nothing is drawn without the faces of the interface, so they travel beside the code that asks for them.
const preloads = files
  .filter((path) => /\/fonts\/(web\/Geist-|icons\/)/.test(path))
  .map((path) => `<link rel="preload" as="font" href="/${path}" crossorigin />`);
const page = readFileSync("dist/index.html", "utf8");
writeFileSync("dist/index.html", page.replace("</head>", `${preloads.join("")}</head>`));

const { count, size, warnings } = await generateSW({
  swDest: "dist/sw.js",
  globDirectory: "dist",
  globPatterns: ["**/*.{html,js,css,json,webmanifest,ttf,otf,woff2,png,jpg,webp,svg,ico,mp3,m4a,wav}"],
  // Exported names carry a hash of their content, so they need no second one.
  dontCacheBustURLsMatching: /[.-][0-9a-f]{32}\./,
  maximumFileSizeToCacheInBytes: 20 * 1024 * 1024,
  navigateFallback: "/index.html",
  cleanupOutdatedCaches: true,
  skipWaiting: true,
  inlineWorkboxRuntime: true,
  sourcemap: false,
});

// Served in their place wherever they are smaller; the service worker keeps the originals alone.
for (const path of [...files, "sw.js"].filter((path) =>
  /\.(html|js|json|webmanifest|ttf|otf|svg)$/.test(path),
))
  writeFileSync(`dist/${path}.gz`, gzipSync(readFileSync(`dist/${path}`), { level: 9 }));

for (const warning of warnings) console.warn(warning);
console.log(`Works offline: ${count} files, ${(size / 1e6).toFixed(1)} MB`);
