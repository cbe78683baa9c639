const { withMainActivity } = require('expo/config-plugins')

// The generated activity asks for a component called "main"; the app registers its own name.
module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const renamed = mod.modResults.contents.replace(
      'getMainComponentName(): String = "main"',
      'getMainComponentName(): String = "DomiveraSearcher"',
    )
    if (!renamed.includes('"DomiveraSearcher"'))
      throw new Error('MainActivity no longer names its component as expected')
    mod.modResults.contents = renamed
    return mod
  })
