/*
 * Keeps one configuration for each thread. Put must come before instance is read, and Pop before
 * the next Put; a second Put, or a Pop with nothing held, throws and changes nothing.
 */
namespace Common.Core.Configuration;

/// <summary>Holds the configuration from the game's start to its end.</summary>
public static class CoreConfigurationStaticContainer
{
    [ThreadStatic]
    private static CoreConfiguration? _instance;

    public static CoreConfiguration instance => _instance!;

    public static void Put(CoreConfiguration coreConfiguration) => _instance = _instance == null
        ? coreConfiguration
        : throw new InvalidOperationException("CoreConfiguration already put");

    public static void Pop() => _instance = _instance == null
        ? throw new InvalidOperationException("Does`t has CoreConfiguration")
        : null;
}
