using Orvex;
using QuarnMobile.PlatformOrvex.Lifecycle;

namespace Client.PlatformOrvex;

/// <summary>The game's entry. A window and a test start it alike: launch it, then step the engine.</summary>
public sealed class Lifecycle : BaseLifecycle
{
    private const string SceneName = "Main";

    private Platform _platform = null!;
    private PlatformLayers _layers = null!;

    /// <summary>This run of the game; every restart brings another.</summary>
    public Root root { get; private set; } = null!;

    /// <param name="firstScene">Comes before the game, and leads to it.</param>
    public static void Launch(Engine engine, Platform platform, string? firstScene = null)
    {
        Content.AddTo(engine);
        engine.device.id = platform.GetDeviceId();
        var layers = platform.CreateLayers(engine);
        engine.scenes.Define(SceneName, () =>
        {
            var entry = SceneObject.Dormant("Root");
            var lifecycle = entry.AddComponent<Lifecycle>();
            (lifecycle._platform, lifecycle._layers) = (platform, layers);
            return [entry];
        });
        engine.scenes.Load(firstScene ?? SceneName);
    }

    /// <summary>None before the engine's first frame has ended.</summary>
    public static Lifecycle? Find(Engine engine) => engine.scenes.Get(SceneName)?.Find<Lifecycle>();

    protected override IRoot CreateRoot(Context context) => root = new Root(sceneObject, context, _platform, _layers);
}
