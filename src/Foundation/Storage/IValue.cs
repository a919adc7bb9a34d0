namespace QuarnMobile.Storage;

/// <summary>A storage key that knows the type of its value.</summary>
public interface IValue<T>
{
    string key { get; }
}
