/*
 * Sets which folders may import from which, what syntax and globals the phone's code must do
 * without, and which shared helpers replace raw calls. The folder list becomes import zones,
 * `restrictedSyntax` holds selectors with their messages, and the exported array applies both to
 * groups of files. Where two entries match a file and set the same rule, the later one's options
 * replace the earlier ones instead of adding to them.
 */
import expo from 'eslint-config-expo/flat.js'

// Imports only run from an earlier folder to a later one.
const features = [
  'home',
  'viewers',
  'account',
  'saved',
  'follows',
  'places',
  'market',
  'new_developments',
  'serviced',
  'overseas',
  'enquiries',
  'listing',
  'search',
  'filters',
]
/**
 * The order is the rule itself: `shell` may import from all of these, `platform` from none of the
 * others. A new folder under app needs a place here, or no zone limits what it imports.
 */
const layers = ['shell', ...features, 'common', 'core', 'translations', 'platform']

/**
 * The first layer has nothing above it and gets no zone. Because slice(1) moves the index by one,
 * slice(0, index + 1) yields just the folders before each layer: for `viewers`, at index 1, these
 * are `shell` and `home`.
 */
const zones = layers.slice(1).map((layer, index) => ({
  target: `./app/${layer}`,
  from: layers.slice(0, index + 1).map((upper) => `./app/${upper}`),
  message: `app/${layer} may not import from a folder above it; open screens by route name, or move the piece down.`,
}))

/**
 * Builds one entry for no-restricted-syntax; `what` must complete the sentence, as in "has no `v`
 * flag."
 */
const phoneLacks = (selector, what) => ({ selector, message: `The phone's JavaScript engine has no ${what}.` })

/** What the phone lacks and the compiler takes, and what has one way to be done. */
const restrictedSyntax = [
  phoneLacks('Literal[regex.flags=/v/]', '`v` flag'),
  phoneLacks('[callee.name="RegExp"][arguments.1.value=/v/]', '`v` flag'),
  phoneLacks(
    'MemberExpression[object.name="Intl"]:not([property.name=/^(Collator|DateTimeFormat|NumberFormat)$/])',
    'such part of `Intl`',
  ),
  {
    selector:
      ':function[async=true] > BlockStatement > :has(AwaitExpression) ~ * CallExpression[callee.object.name="NavigationHelpers"][callee.property.name=/^(navigate|push|pop)/]:not(:function :function[async!=true] *, IfStatement:has([property.name="isFocused"]) *)',
    message: 'Take openPage: the user may be elsewhere by the time the answer comes.',
  },
  {
    selector: 'JSXOpeningElement[name.name="Text"] > JSXAttribute[name.name="onPress"]',
    message: 'Take PressableText: it leaves out stray taps.',
  },
  {
    selector: 'CallExpression[callee.name="showToast"] > CallExpression[arguments.0.value="commons.errors.try_again"]',
    message: 'Take tellFailure: it says nothing of a session that is over.',
  },
  {
    selector:
      'ArrowFunctionExpression > ObjectExpression:has(> SpreadElement) > Property[key.name=/^(location_range|neighbourhood_ids|public_transport_stop_ids|city_school_catchment_area_ids)$/]',
    message: 'Take `searchingAt`: it leaves nothing of the former location behind.',
  },
  {
    selector:
      'JSXElement:has(> JSXElement[openingElement.name.name=/^(TopBar|SheetBar)$/]) > JSXElement[openingElement.name.name="BusyLayer"]',
    message: 'It would cover the way back: put it into a view with what is below the bar.',
  },
]

/**
 * The last entry spreads `restrictedSyntax` again because its options replace those of the general
 * one: without it, the files it matches would keep the ban on currentCity and lose the others.
 * Files under filters/location are ignored there and so stay with the general list. Browser twins
 * and tests are left out of the bans on phone syntax and globals, so they may use `window` and
 * `document`. A new selector for the whole app belongs in the shared array, not in a single entry.
 */
export default [
  { ignores: ['dist/**', 'android/**', '.expo/**', '**/*.generated.ts', 'map_web_view/dist/**'] },
  ...expo,
  {
    files: ['**/*.{ts,tsx}'],
    settings: { 'import/resolver': { typescript: { project: './tsconfig.json' } } },
    rules: {
      'import/no-restricted-paths': ['error', { zones }],
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'import/first': 'error',
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', ignoreRestSiblings: true }],
      'react-hooks/exhaustive-deps': 'error',
      // Finds what the React compiler would leave as it is, so that it redraws with everything around it.
      'react-hooks/todo': 'error',
    },
  },
  {
    files: ['app/**/*.tsx'],
    ignores: [
      'app/platform/**',
      'app/**/*.web.tsx',
      'app/common/blocks/buttons/Pressable.tsx',
      'app/common/blocks/sheets/SheetFrame.tsx',
    ],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'react-native',
              importNames: ['Pressable', 'TouchableOpacity', 'TouchableHighlight', 'TouchableWithoutFeedback'],
              message: 'Take Touchable, or Pressable from common/blocks/buttons: they leave out stray taps.',
            },
            {
              name: '@gorhom/bottom-sheet',
              importNames: ['default', 'BottomSheetBackdrop'],
              message: 'Take BottomSheet or SheetFrame: the library names its parts in English for screen readers.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['app/**/*.{ts,tsx}'],
    // The last two only serve the browser twins.
    ignores: ['**/*.web.{ts,tsx}', '**/*.test.{ts,tsx}', 'app/platform/{sent,browserEntries}.ts'],
    rules: {
      'no-restricted-syntax': ['error', ...restrictedSyntax],
      'no-restricted-globals': [
        'error',
        ...['Atomics', 'FinalizationRegistry', 'SharedArrayBuffer'],
        // A phone's `window` and `navigator` are there, too, and nearly empty.
        ...['window', 'navigator', 'document', 'location', 'history', 'localStorage', 'sessionStorage', 'indexedDB'],
        ...['getComputedStyle', 'matchMedia', 'confirm', 'prompt', 'crypto', 'caches', 'Notification', 'Worker'],
        ...['DOMParser', 'Image', 'IntersectionObserver', 'MutationObserver', 'ResizeObserver', 'BroadcastChannel'],
      ],
    },
  },
  {
    // What shows a place or a search shows it with its own city, which it is given.
    files: [
      'app/{filters,listing,places,follows,viewers}/**/*.{ts,tsx}',
      'app/new_developments/!(list)/**/*.{ts,tsx}',
      'app/serviced/project/**/*.{ts,tsx}',
      'app/common/{estates,facts,listings,market,projects,sections,transactions,units}/**/*.{ts,tsx}',
      'app/search/{FixedListView,ListingRow}.tsx',
    ],
    // The menus of places are for searches in the user's city alone.
    ignores: ['app/filters/location/**', '**/*.test.{ts,tsx}'],
    rules: {
      'no-restricted-syntax': [
        'error',
        ...restrictedSyntax,
        {
          selector:
            ':matches(MemberExpression[property.name=/^currentCity/], ObjectPattern > Property[key.name=/^currentCity/])',
          message: "Take the city of what is shown: the user's may be another.",
        },
      ],
    },
  },
]
