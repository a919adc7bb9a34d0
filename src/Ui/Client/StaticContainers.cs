using Common.Sounds;
using QuarnMobile.Gyroscope;
using QuarnMobile.Platform;
using QuarnMobile.SoundManager;

// For widgets, which nothing is handed to. One game to a thread: tests run several side by side.
namespace Client.StaticContainers
{
    /// <summary>Tells whether the game is being taken down.</summary>
    public static class ApplicationStaticContainer
    {
        [field: ThreadStatic]
        public static bool isRestartingProcess { get; private set; }

        [field: ThreadStatic]
        public static bool isQuitingProcess { get; private set; }

        public static void Reset() => isRestartingProcess = isQuitingProcess = false;

        public static void SetApplicationRestarting() => isRestartingProcess = true;

        public static void SetApplicationQuiting() => isQuitingProcess = true;
    }

    public static class GyroscopeContainer
    {
        [ThreadStatic]
        private static Gyroscope? _gyroscope;

        public static IEvents? gyroscopeEvents => _gyroscope;
        public static IModel? gyroscopeModel => _gyroscope;

        public static void Put(Gyroscope gyroscope) => _gyroscope = gyroscope;

        public static void Pop() => _gyroscope = null;
    }

    public static class SoundsConfigContainer
    {
        [field: ThreadStatic]
        public static SoundsConfig? instance { get; private set; }

        public static void Put(SoundsConfig value) => instance = value;

        public static void Pop() => instance = null;

        /// <summary>Nothing is played outside a running game, as in the gallery.</summary>
        public static ISound? Play(Func<SoundsConfig, string> soundName)
            => instance == null ? null : SoundManagerStaticContainer.instance?.PlaySound(soundName(instance), 0);

        /// <summary>Is heard while the game is paused too.</summary>
        public static ISound? PlayUi(Func<SoundsConfig, string> soundName)
            => instance == null ? null : SoundManagerStaticContainer.instance?.PlaySoundUi(soundName(instance), 0);
    }
}

namespace Common.ApplicationHandler.StaticContainer
{
    public static class ApplicationHandlerContainer
    {
        [field: ThreadStatic]
        public static ITimer? platformTimer { get; private set; }

        public static void Put(ITimer platformTimer) => ApplicationHandlerContainer.platformTimer = platformTimer;

        public static void Pop() => platformTimer = null;
    }
}
