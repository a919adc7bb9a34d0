using Common.Sounds;
using QuarnMobile.SoundManager;

namespace Client.StaticContainers;

/// <summary>The names of the sounds for widgets, which nothing is handed to.</summary>
public static class SoundsConfigContainer
{
    // one game to a thread: tests run several side by side
    [field: ThreadStatic]
    public static SoundsConfig? instance { get; private set; }

    public static void Put(SoundsConfig value) => instance = value;

    public static void Pop() => instance = null;

    /// <summary>Nothing is played outside a running game, as in the gallery.</summary>
    public static ISound? Play(Func<SoundsConfig, string> soundName)
        => instance == null ? null : SoundManagerStaticContainer.instance?.PlaySound(soundName(instance), 0);
}
