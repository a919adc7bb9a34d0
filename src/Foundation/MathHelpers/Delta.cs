namespace QuarnMobile.MathHelpers;

/// <summary>A change of a goal's progress.</summary>
public class Delta<T>(T value) : IDelta
{
    private readonly T _value = value;

    public Delta(RawDelta<T> raw) : this(raw.value)
    {
    }

    public T value => _value;
    public virtual bool isSignificant => !EqualityComparer<T>.Default.Equals(_value, default);

    public virtual IRawDelta GetRaw() => new RawDelta<T> { value = _value };
}
