namespace Common.DataTypes.CommandInputIndex;

/// <summary>Index of an input in the match's command stream, and of the input with which its gesture began.</summary>
public struct InputIndex
{
    public long index;
    public long initialIndex;
}

/// <summary>A gesture's start and its end each open a new initial index; its samples count on from the start.</summary>
public static class InputIndexHelper
{
    public static bool IsNewerThan(this InputIndex index, InputIndex other) =>
        index.initialIndex > other.initialIndex || index.initialIndex == other.initialIndex && index.index > other.index;

    public static bool IsContinuation(this InputIndex index, InputIndex other) =>
        index.initialIndex == other.initialIndex && index.index >= other.index;

    public static InputIndex NextIndex(this InputIndex index) => index with { index = index.index + 1 };

    public static InputIndex NextInitialIndex(this InputIndex index) => new() { index = index.index + 1, initialIndex = index.index + 1 };
}
