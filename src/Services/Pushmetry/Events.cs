/*
 * Describes analytics events apart from the names that a service gives them. A factory holds a
 * name and parameters, and Generate turns them into an Event once the service's IPredefinedNames
 * is at hand. Custom names pass unchanged, while built-in ones are looked up there.
 */
namespace QuarnMobile.Pushmetry.Analytics;

/// <summary>What the service calls the events and parameters that it knows itself.</summary>
public interface IPredefinedNames
{
    string GetName(BuiltInEventFactory.Name name);
    string GetName(BuiltInParameter.Name name);
}

public sealed record Event(string name, Parameter[] parameters);

/// <summary>The service takes whole numbers, fractions and texts.</summary>
public sealed record Parameter(string name, object value)
{
    /// <summary>
    /// Nothing is converted: 5L passes, but the int 5, a float or null throws.
    /// </summary>
    internal static Parameter Create(string name, object? value) =>
        new(name, value is long or double or string ? value : throw new ArgumentOutOfRangeException("_parameterValue", value, null));
}

public interface IEventFactory
{
    Event Generate(IPredefinedNames names);
}

public interface IParameter
{
    Parameter Convert(IPredefinedNames names);
}

public sealed class CustomEventFactory(string name, params IParameter[]? parameters) : IEventFactory
{
    /// <summary>
    /// Null parameters give an event with an empty array.
    /// </summary>
    public Event Generate(IPredefinedNames names) => new(name, Array.ConvertAll(parameters ?? [], parameter => parameter.Convert(names)));
}

public sealed class BuiltInEventFactory(BuiltInEventFactory.Name name, params IParameter[]? parameters) : IEventFactory
{
    public enum Name { TutorialBegin = 0, TutorialComplete = 1, EarnVirtualCurrency = 2, SpendVirtualCurrency = 3 }

    /// <summary>
    /// A number cast to Name without being a member throws before the lookup. Past that, the
    /// built-in event is a custom one under the name found.
    /// </summary>
    public Event Generate(IPredefinedNames names) => Enum.IsDefined(name)
        ? new CustomEventFactory(names.GetName(name), parameters).Generate(names)
        : throw new ArgumentOutOfRangeException("_name", name, null);
}

/// <summary>
/// The value is checked in Convert, not here, so a parameter left at null throws only when its
/// event is generated.
/// </summary>
public sealed class CustomParameter(string name, object? value = null) : IParameter
{
    public Parameter Convert(IPredefinedNames names) => Parameter.Create(name, value);
}

public sealed class BuiltInParameter(BuiltInParameter.Name name, object? value = null) : IParameter
{
    public enum Name { VirtualCurrencyName = 0, Value = 1, ItemId = 2, Currency = 3, TransactionId = 4 }

    public Parameter Convert(IPredefinedNames names) => Enum.IsDefined(name)
        ? Parameter.Create(names.GetName(name), value)
        : throw new ArgumentOutOfRangeException("_name", name, null);
}
