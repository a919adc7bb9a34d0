using System.Reflection;
using Art.Table;
using Common.Localization;
using Orvex;
using QuarnMobile.FileSystemDriver.OrvexResources;
using QuarnMobile.Localization;
using Ui.Templates;

if (args is ["gallery"])
{
    const string Folder = "artifacts/gallery";
    var still = new Engine();
    still.log.onLine += Print;
    TextTheme.AddTo(still.textAssets);
    var resources = new FileSystemDriver();
    var language = new ConfigModel(new LocalizationConfigLoader(resources).Load(), Config.LanguageKey.English);
    var texts = new Localization(language, resources).model;
    LocalizationContainer.Put(texts, new TimePostfixes(texts));
    foreach (var file in Directory.GetFiles(AppContext.BaseDirectory, "*.dll"))
        if (Assembly.LoadFrom(file) is var assembly && assembly.GetReferencedAssemblies().Any(other => other.Name == "Orvex"))
            still.resources.DefineOriginals(assembly);
    Console.WriteLine($"{new Gallery(still, Folder).Draw()} pictures in {Folder}");
    return 0;
}

var engine = new Engine(TimeProvider.System);
engine.log.onLine += Print;
using var window = new Window(engine, "Lamplight");
window.SetIcon(new BallIcon(8).ToSprite());
new Node(new SceneObject("Start").AddComponent<Canvas>().sceneObject).Add(Nodes.New(out StartScreen _));

// for ./check: play for a moment, leave a picture, close
if (args is ["--picture", var path])
    new SceneObject("Picture taker").AddComponent<PictureTaker>().Begin(window, path);

window.Run();
return engine.exitCode;

static void Print(LogLine line) => Console.Error.WriteLine($"{line.kind}: {line.text}\n{line.stackTrace}".TrimEnd());
