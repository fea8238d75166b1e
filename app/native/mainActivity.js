const { AndroidConfig, withAndroidManifest, withMainActivity } = require("expo/config-plugins");
const { adding } = require("./additions");

const BEFORE_START = /super\.onCreate\(/;
const BEFORE_METHODS = /override fun onCreate\(/;

const ADDITIONS = [
  /**
   * A push may do more than a link, such as start a login's approval. It comes without an address of its own; a link of
   * any web page has one, and can bring along whatever marks a push.
   */
  {
    tag: "link-as-push",
    anchor: BEFORE_START,
    newSrc: '    if (intent.data != null) intent.removeExtra("google.message_id")',
  },
  /**
   * Android opens an app that it had ended, or that is chosen among the recent ones, as it was first opened: with a
   * link that the customer has long followed. React Native takes that one even when they come by a new link. A push is
   * known by the id that Google gives it.
   */
  {
    tag: "old-link",
    anchor: BEFORE_START,
    newSrc: `    val isRecent = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isRecent) {
      intent.data = null
      intent.removeExtra("google.message_id")
    }`,
  },
  {
    tag: "new-link",
    anchor: BEFORE_METHODS,
    newSrc: `  override fun onNewIntent(intent: android.content.Intent) {
    if (intent.data != null) intent.removeExtra("google.message_id")
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  },
  /**
   * The app switcher shows a picture of each app, with the password, card or bill that was open. Before Android 13 only
   * a secure window has none, and of that customers cannot take pictures either.
   */
  {
    tag: "no-picture",
    anchor: BEFORE_START,
    newSrc: "    if (Build.VERSION.SDK_INT >= 33) setRecentsScreenshotEnabled(false)",
  },
  {
    tag: "no-older-picture",
    anchor: BEFORE_METHODS,
    newSrc: `  override fun onPause() {
    if (Build.VERSION.SDK_INT < 33) window.addFlags(android.view.WindowManager.LayoutParams.FLAG_SECURE)
    super.onPause()
  }

  override fun onResume() {
    super.onResume()
    if (Build.VERSION.SDK_INT < 33) window.clearFlags(android.view.WindowManager.LayoutParams.FLAG_SECURE)
  }
`,
  },
];

const withAdditions = (config) => withMainActivity(config, adding(ADDITIONS));

/** Android would start all screens anew when the customer changes the text's size, and drop an open form. */
const withOwnFontScale = (config) =>
  withAndroidManifest(config, (mod) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    activity.$["android:configChanges"] += "|fontScale";
    return mod;
  });

exports.withOwnMainActivity = (config) => withOwnFontScale(withAdditions(config));
