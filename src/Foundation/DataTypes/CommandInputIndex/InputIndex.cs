namespace Common.DataTypes.CommandInputIndex;

/// <summary>Index of an input in the match's command stream, and of the input with which its gesture began.</summary>
public struct InputIndex
{
    public long index;
    public long initialIndex;
}
