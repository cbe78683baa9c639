// Bundles the map page into one self-contained document, and into a module the app can import.
import { createHash } from 'node:crypto'
import { mkdir, readFile, writeFile } from 'node:fs/promises'
import { fileURLToPath } from 'node:url'
import { build } from 'esbuild'

const at = (path) => fileURLToPath(new URL(path, import.meta.url))

const options = {
  outdir: at('dist'),
  bundle: true,
  minify: true,
  write: false,
  format: 'iife',
  target: 'chrome87',
  loader: { '.png': 'dataurl', '.svg': 'dataurl' },
  legalComments: 'none',
  logLevel: 'warning',
}
const worker = await build({ ...options, entryPoints: [at('src/listingWorker.ts')] })
const bundle = await build({
  ...options,
  entryPoints: [at('src/main.ts')],
  // One document can't name a second file.
  define: { WORKER_SCRIPT: JSON.stringify(worker.outputFiles[0].text) },
})
const output = (ending) => bundle.outputFiles.find((file) => file.path.endsWith(ending)).text.trim()
const hash = (text) => `'sha256-${createHash('sha256').update(text).digest('base64')}'`

const script = output('.js')
const style = output('.css')
const template = await readFile(at('src/index.html'), 'utf8')
// Functions, because the bundle is full of "$" signs that a replacement text would interpret.
const page = template
  .replace('{{scriptHash}}', () => hash(script))
  .replace('{{styleHash}}', () => hash(style))
  .replace('<!--style-->', () => `<style>${style}</style>`)
  .replace('<!--script-->', () => `<script>${script}</script>`)

await mkdir(at('dist'), { recursive: true })
await writeFile(at('dist/map.html'), page)
await writeFile(at('map.generated.ts'), `export const mapPageHtml = ${JSON.stringify(page)};\n`)
