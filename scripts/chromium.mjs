/*
 * Finds a Chromium to run, or installs one with apt-get when the process is root, then searches
 * again and throws if there is still none.
 */
import { execFileSync } from 'node:child_process'
import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

const isRunnable = (path) => {
  try {
    accessSync(path, constants.X_OK)
    return true
  } catch {
    return false
  }
}

/**
 * CHROMIUM_PATH is taken as given, without a test that it runs. On the PATH, folders count before
 * names: chromium-browser in an earlier folder beats chromium in a later one.
 */
const find = () =>
  process.env.CHROMIUM_PATH ||
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find(isRunnable)

/** The browser of the journeys: a setting, else one on the PATH, else Debian's package where we may install it. */
export function chromiumPath() {
  const found = find()
  if (found) return found
  if (process.getuid?.() === 0 && isRunnable('/usr/bin/apt-get')) {
    const apt = (...args) =>
      execFileSync('apt-get', args, { stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } })
    apt('update')
    apt('install', '-y', '--no-install-recommends', 'chromium', 'fonts-noto-cjk')
    const installed = find()
    if (installed) return installed
  }
  throw new Error('The journeys need Chromium: install it, or name it in CHROMIUM_PATH.')
}
