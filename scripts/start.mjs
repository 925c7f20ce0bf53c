// Serves the web application, building it first when there is no build or the sources are newer.
import { spawnSync } from "node:child_process";
import { existsSync, readdirSync, statSync } from "node:fs";
import { createServer } from "node:http";
import { networkInterfaces } from "node:os";
import { join } from "node:path";
import sirv from "sirv";

const configurations = ["app.json", "babel.config.js", "metro.config.js", "package-lock.json"];
const sources = ["src", "assets", "public", "scripts/build.mjs", ...configurations];

/**
 * A folder answers with the newest time of the files at any depth below it, not with its own time.
 * The 0 stands in for an empty folder, where Math.max of nothing would give -Infinity.
 */
const newest = (path) => {
  const stat = statSync(path);
  if (!stat.isDirectory()) return stat.mtimeMs;
  return Math.max(0, ...readdirSync(path).map((name) => newest(join(path, name))));
};

/**
 * The time of dist/sw.js stands for the whole build, and a source with the very same time already
 * counts as newer. existsSync has to come first, since statSync throws on a missing file.
 */
const isBuilt = existsSync("dist/sw.js") && statSync("dist/sw.js").mtimeMs > Math.max(...sources.map(newest));
if (!isBuilt) {
  const built = spawnSync(process.execPath, ["scripts/build.mjs"], { stdio: "inherit" });
  // The status is null when the build was ended by a signal or couldn't start, which then counts
  // as 1.
  if (built.status !== 0) process.exit(built.status ?? 1);
}

/**
 * An empty PORT also falls back to 8080, which ?? would turn into 0.
 */
const port = Number(process.env.PORT || 8080);
const files = sirv("dist", { single: true, etag: true, gzip: true });
createServer(files)
  .on("error", (error) => {
    console.error(
      error.code === "EADDRINUSE" ? `Port ${port} is taken: set PORT to another.` : error.message,
    );
    process.exit(1);
  })
  .listen(port, "0.0.0.0", () => {
    const addresses = Object.values(networkInterfaces())
      .flat()
      .filter((address) => address?.family === "IPv4" && !address.internal);
    console.log(`Pentarvo: http://localhost:${port}`);
    for (const { address } of addresses) console.log(`On a phone in this network: http://${address}:${port}`);
  });
