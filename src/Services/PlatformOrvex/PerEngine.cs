using System.Runtime.CompilerServices;
using Orvex;

namespace QuarnMobile.PlatformOrvex;

/// <summary>The place of something that outlives a restart. It belongs to the engine, since tests run several games in one process.</summary>
internal static class PerEngine<T> where T : class
{
    private static readonly ConditionalWeakTable<Engine, T> _instances = [];

    public static T? instance => Engine.running is { } engine && _instances.TryGetValue(engine, out var found) ? found : null;

    /// <param name="twiceMessage">What is thrown when there is one already.</param>
    public static T Create(Func<T> create, string twiceMessage)
    {
        if (instance != null)
            throw new Exception(twiceMessage);
        return _instances.GetValue(Engine.current, _ => create());
    }
}
