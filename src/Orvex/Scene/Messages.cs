using System.Collections.Concurrent;
using System.Reflection;

namespace Orvex;

/// <summary>Calls by name, with or without the argument, whatever the method takes.</summary>
internal static class Messages
{
    private const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<(Type type, string name), MethodInfo?> _methods = new();

    public static bool Send(SceneObject target, string name, object? argument)
    {
        var isReceived = false;
        foreach (var component in target.components.ToArray())
        {
            if (_methods.GetOrAdd((component.GetType(), name), static key => Find(key.type, key.name)) is not { } method)
                continue;
            isReceived = true;
            var arguments = method.GetParameters().Length == 0 ? null : new[] { argument };
            target.engine.Guard(static call => call.method.Invoke(call.component, BindingFlags.DoNotWrapExceptions, null,
                call.arguments, null), (method, component, arguments));
        }
        return isReceived;
    }

    private static MethodInfo? Find(Type type, string name)
    {
        for (var at = type; at != null && at != typeof(Component); at = at.BaseType)
            if (Array.Find(at.GetMethods(Any), method => method.Name == name && method.GetParameters().Length < 2) is { } found)
                return found;
        return null;
    }
}
