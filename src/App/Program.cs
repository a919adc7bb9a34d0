using Orvex;

var engine = new Engine(TimeProvider.System);
engine.log.onLine += line => Console.Error.WriteLine($"{line.kind}: {line.text}\n{line.stackTrace}".TrimEnd());
using var window = new Window(engine, "Lamplight");

// for ./check: play for a moment, leave a picture, close
if (args is ["--picture", var path])
    new SceneObject("Picture taker").AddComponent<PictureTaker>().Begin(window, path);

window.Run();
return engine.exitCode;
