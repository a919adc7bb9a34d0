namespace QuarnMobile.Serialization.Binary;

public static class Constants
{
    public const byte Null = 0;
    public const byte NotNull = 1;

    /// <summary>Deeper values are damaged, hostile or refer to themselves.</summary>
    public const int MaxDepth = 128;
}
