/*
 * Carries its key unchanged, where MultiValue adds a sub key.
 */
namespace QuarnMobile.Storage;

public sealed class Value<T>(string key) : IValue<T>
{
    public string key { get; } = key;
}
