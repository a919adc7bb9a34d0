namespace QuarnMobile.MathHelpers;

/// <summary>The stored and sent form of a flexible range, not yet checked.</summary>
[Serializable]
public class FlexibleRangeRaw<T> where T : IComparable<T>
{
    public FlexibleRange<T>.Border left;
    public FlexibleRange<T>.Border right;
}
