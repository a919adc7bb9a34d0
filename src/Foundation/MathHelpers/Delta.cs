/*
 * Carries one changed value to and from its raw form; a default value, such as 0, is not
 * significant.
 */
namespace QuarnMobile.MathHelpers;

/// <summary>A change of a goal's progress.</summary>
public class Delta<T>(T value) : IDelta
{
    public Delta(RawDelta<T> raw) : this(raw.value)
    {
    }

    public T value { get; } = value;
    public virtual bool isSignificant => !EqualityComparer<T>.Default.Equals(value, default);

    public virtual IRawDelta GetRaw() => new RawDelta<T> { value = value };
}
