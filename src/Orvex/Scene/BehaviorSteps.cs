/*
 * Reflects over a behaviour class for the frame steps it overrides and caches the answer per type,
 * so later lookups cost one dictionary read.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Orvex;

/// <summary>Which of the frame steps a class overrides: only those are called, so that still objects cost nothing.</summary>
internal sealed record BehaviorSteps(bool update, bool lateUpdate, bool application)
{
    private static readonly ConcurrentDictionary<Type, BehaviorSteps> _byType = new();

    public static BehaviorSteps Of(Type type) => _byType.GetOrAdd(type, static type => new BehaviorSteps(
        Overrides(type, "OnUpdate"),
        Overrides(type, "OnLateUpdate"),
        Overrides(type, "OnApplicationPause") || Overrides(type, "OnApplicationFocus") || Overrides(type, "OnApplicationQuit")));

    private static bool Overrides(Type type, string step)
    {
        // Climbs from the class and stops before KelvoBehavior, whose own declarations must not
        // count; an override inherited from a class in between is found too. The type must derive
        // from KelvoBehavior for the climb to end.
        for (var at = type; at != typeof(KelvoBehavior); at = at.BaseType!)
        {
            const BindingFlags Own = BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
            if (at.GetMember(step, MemberTypes.Method, Own).Any(member => ((MethodInfo)member).IsVirtual))
                return true;
        }
        return false;
    }
}
