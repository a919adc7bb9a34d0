using System.Reflection;
using Orvex;

namespace QuarnMobile.Ui.MenuSystem.DependenciesInjector;

public sealed class Injector(Dictionary<Type, object> injections) : IController
{
    public void ExecuteInject(KelvoBehavior rootKelvoBehavior)
    {
        foreach (var target in rootKelvoBehavior.GetComponents<KelvoBehavior>())
            foreach (var field in CollectTargetFields(target.GetType()))
                field.SetValue(target, GetInjection(target, field));
    }

    private object GetInjection(KelvoBehavior target, FieldInfo field)
        => injections.TryGetValue(field.FieldType, out var injection) ? injection
            : throw new Exception("Injection not found")
            {
                Data = { ["ObjectType"] = target.GetType(), ["RequiredInjectionType"] = field.FieldType },
            };

    private static IEnumerable<FieldInfo> CollectTargetFields(Type type)
    {
        for (var at = type; at != typeof(KelvoBehavior); at = at.BaseType!)
            foreach (var field in at.GetFields(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (field.IsDefined(typeof(InjectionAttribute)))
                    yield return field;
    }
}
