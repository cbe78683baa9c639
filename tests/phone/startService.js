// Starts the service once before the tests and passes on its address through the environment.
// `tsx/cjs` must be loaded first, as it lets `require` read TypeScript.
module.exports = async () => {
  require('tsx/cjs')
  const { url } = await require('../../service/startService.ts').startService()
  Object.assign(process.env, { EXPO_PUBLIC_IS_PRODUCTION: 'false', EXPO_PUBLIC_DOMIVERA_API_URL: `${url}/api` })
}
