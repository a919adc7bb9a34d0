using Orvex;
using Quarn;

namespace Common.Core.Configuration;

internal static class RawConfigText
{
    /// <summary>Logs a configuration as the matchmaking side's file with this one entry.</summary>
    public static void Log<T>(string name, T config) => Engine.current.log.Message(Write(name, config));

    public static string Write<T>(string name, T config) =>
        $"{{\"$dict\":\"{typeof(T).FullName}\", \n \"{name}\":  {Serialization.ToJson(config, true, true)}}}";
}
