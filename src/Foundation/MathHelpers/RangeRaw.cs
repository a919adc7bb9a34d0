namespace QuarnMobile.MathHelpers;

/// <summary>The stored and sent form of a range, not yet checked.</summary>
[Serializable]
public class RangeRaw<T>
{
    public T min = default!;
    public T max = default!;
}
