const { CodeGenerator, withMainActivity } = require('expo/config-plugins')

const FORGET_LINK = `\
    // Back after the phone ended it, the app gets the link or notification again that once started it.
    val isReturn = savedInstanceState != null ||
      (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isReturn) intent = android.content.Intent(android.content.Intent.ACTION_MAIN)`

/** A link or notification that started the app opens its screen once, not whenever the user comes back. */
module.exports = (config) =>
  withMainActivity(config, (mod) => {
    mod.modResults.contents = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      newSrc: FORGET_LINK,
      tag: 'links-opened-once',
      anchor: /override fun onCreate\(savedInstanceState: Bundle\?\)/,
      offset: 1,
      comment: '//',
    }).contents
    return mod
  })
