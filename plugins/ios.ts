import {CodeGenerator, type ConfigPlugin, withAppDelegate, withPlugins, withPodfile} from 'expo/config-plugins';

// Swift code that lets the app set the style of the status bar. Otherwise, the navigation library would decide it.
const ownStatusBar = `
  private class RootViewController: ExpoRootViewController {
    override var childForStatusBarStyle: UIViewController? { nil }
    override var childForStatusBarHidden: UIViewController? { nil }
  }

  override func createRootViewController() -> UIViewController {
    RootViewController()
  }`;

// Swift code that gives requests about 30 more seconds when the user leaves the app. Otherwise, iOS would suspend the
// app within seconds, and a job that is being sent would fail. iOS terminates apps that don't end a background task.
const finishRequests = `
  private var backgroundTask = UIBackgroundTaskIdentifier.invalid

  public override func applicationDidEnterBackground(_ application: UIApplication) {
    endBackgroundTask(application)
    backgroundTask = application.beginBackgroundTask { self.endBackgroundTask(application) }
    super.applicationDidEnterBackground(application)
  }

  public override func applicationWillEnterForeground(_ application: UIApplication) {
    endBackgroundTask(application)
    super.applicationWillEnterForeground(application)
  }

  private func endBackgroundTask(_ application: UIApplication) {
    if backgroundTask != .invalid { application.endBackgroundTask(backgroundTask) }
    backgroundTask = .invalid
  }`;

/** Adds Swift code that styles the status bar, lets pending requests finish and starts the push service on iOS. */
const extendAppDelegate: ConfigPlugin = (app) =>
  withAppDelegate(app, (delegate) => {
    const add = (tag: string, newSrc: string, anchor: RegExp, offset: number) => {
      const src = delegate.modResults.contents;
      const merged = CodeGenerator.mergeContents({tag, src, newSrc, anchor, offset, comment: '//'});
      delegate.modResults.contents = merged.contents;
    };
    add('status-bar', ownStatusBar, /Extension point for config-plugins/, 1);
    add('finish-requests', finishRequests, /var window: UIWindow\?/, 1);
    // Starts the push service. Version 26 of the service's plugin doesn't add this line, but only prints a warning.
    if (app.ios?.googleServicesFile && !delegate.modResults.contents.includes('FirebaseApp.configure()'))
      add('push-service', '    FirebaseApp.configure()', /return super\.application\(.*didFinishLaunching/, 0);
    return delegate;
  });

// Ruby code that makes the linker keep Objective-C categories in the frameworks of the Firebase packages. Otherwise,
// analytics could hang or crash at launch. Version 26 of these packages only sets the flag for the app itself.
const keepCategories = `
    installer.pods_project.targets.select { |target| target.name.start_with?('RNFB') }.each do |target|
      target.build_configurations.each { |build| build.build_settings['OTHER_LDFLAGS'] = '$(inherited) -ObjC' }
    end`;

/** Adds the linker flag for the Firebase packages to the iOS project. */
const addFirebaseLinkerFlag: ConfigPlugin = (app) =>
  withPodfile(app, (podfile) => {
    const src = podfile.modResults.contents;
    const place = {anchor: /post_install do \|installer\|/, offset: 1, comment: '#'};
    const merged = CodeGenerator.mergeContents({tag: 'link-firebase', src, newSrc: keepCategories, ...place});
    podfile.modResults.contents = merged.contents;
    return podfile;
  });

/** Changes the generated iOS project. */
const withIosChanges: ConfigPlugin = (app) => withPlugins(app, [extendAppDelegate, addFirebaseLinkerFlag]);
export default withIosChanges;
