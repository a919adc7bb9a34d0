/*
 * Walks the object graph from the given roots and adds up the handlers of each delegate field,
 * under the declaring type's and the field's name. A stack holds what is still to be searched; a
 * set that compares by reference holds what was met, so cycles end and equal but distinct objects
 * both count.
 */
using System.Collections;
using System.Reflection;
using Orvex;

namespace Journeys;

/// <summary>Who listens to the player's modules and models, and to whatever those hold.</summary>
internal static class Listeners
{
    private const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <returns>How many there are, by event.</returns>
    public static Dictionary<string, int> Count(params object[] roots)
    {
        var counts = new Dictionary<string, int>();
        var met = new HashSet<object>(ReferenceEqualityComparer.Instance);
        var next = new Stack<object>(roots);
        while (next.TryPop(out var owner))
        {
            if (owner is string or Type or Component or SceneObject || !met.Add(owner))
                continue;
            // Collections of the core library are searched by their elements, not their internals.
            // Nulls are dropped on the way.
            if (owner is IEnumerable items && owner.GetType().Assembly == typeof(object).Assembly)
            {
                foreach (var item in items.Cast<object?>().OfType<object>())
                    next.Push(item);
                continue;
            }
            // OwnFields yields only what a type itself declares, so base types are climbed to
            // reach their private fields, up to the first whose assembly version differs from
            // Game's.
            for (var type = owner.GetType(); type != null && type.Assembly.GetName().Version == typeof(Game).Assembly.GetName().Version; type = type.BaseType)
            {
                foreach (var field in type.GetFields(OwnFields))
                {
                    var value = field.GetValue(owner);
                    if (value is Delegate listeners)
                        counts[$"{type.Name}.{field.Name}"] = counts.GetValueOrDefault($"{type.Name}.{field.Name}") + listeners.GetInvocationList().Length;
                    else if (value != null && !field.FieldType.IsPrimitive)
                        next.Push(value);
                }
            }
        }
        return counts;
    }
}
