using System.Reflection;
using Orvex;

namespace QuarnMobile.Ui.MenuSystem.DependenciesInjector;

public interface IController
{
    /// <summary>Fills the marked fields of all components on the same object.</summary>
    void ExecuteInject(KelvoBehavior rootKelvoBehavior);
}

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

public sealed class Builder
{
    private readonly Dictionary<Type, object> _injections = [];

    public Builder RegisterInjection<T>(T injection) where T : notnull
    {
        _injections.Add(typeof(T), injection);
        return this;
    }

    public IController Build() => new Injector(_injections);
}

/// <summary>Marks a field, private or protected, that is filled by its exact type before the menu is constructed.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class InjectionAttribute : Attribute;
