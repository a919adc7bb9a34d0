using Quarn;

namespace Common.Core.Configuration;

internal static class RawConfigText
{
    /// <summary>A configuration as the matchmaking side's file with this one entry.</summary>
    public static string Write<T>(string name, T config) =>
        $"{{\"$dict\":\"{typeof(T).FullName}\", \n \"{name}\":  {Serialization.ToJson(config, true, true)}}}";
}
