/*
 * Tells whether a value lies between two borders. Both public constructors lead to the private
 * one, which checks the order and is told the names to use in its error. InTheRange needs both
 * border checks to pass, and each hands Check a comparison turned so that a positive result means
 * inside.
 */
namespace QuarnMobile.MathHelpers;

/// <summary>A range whose borders each belong to it or not.</summary>
public class FlexibleRange<T> : IRange<T> where T : IComparable<T>
{
    private readonly Border _left;
    private readonly Border _right;

    public FlexibleRange(Border leftBorder, Border rightBorder) : this(leftBorder, rightBorder, nameof(leftBorder), nameof(rightBorder))
    {
    }

    public FlexibleRange(FlexibleRangeRaw<T> raw) : this(raw.left, raw.right, nameof(raw.left), nameof(raw.right))
    {
    }

    private FlexibleRange(Border left, Border right, string leftName, string rightName)
    {
        // Equal borders are allowed: from 5 to 5 holds just 5 if both are included, and nothing if
        // either is excluded.
        if (left.value.CompareTo(right.value) > 0)
        {
            throw new ArgumentOutOfRangeException($"{leftName} ({left.value})", $"Must be less than {rightName} ({right.value}).")
            {
                Data = { ["Left"] = left.value, ["Right"] = right.value },
            };
        }
        _left = left;
        _right = right;
    }

    public Border left => _left;
    public Border right => _right;

    public virtual bool InTheRange(T value) => CheckLeftBorder(value) && CheckRightBorder(value);

    public bool CheckLeftBorder(T value) => Check(_left.type, value.CompareTo(_left.value));

    /// <summary>
    /// The operands are swapped against the left check: for a right border of 10 and a value of 7,
    /// 10 compared to 7 is positive, so inside.
    /// </summary>
    public bool CheckRightBorder(T value) => Check(_right.type, _right.value.CompareTo(value));

    /// <summary>
    /// Only the sign of distance counts; 0 means the value is on the border, where the type
    /// decides.
    /// </summary>
    private static bool Check(BorderType type, int distance) => type switch
    {
        BorderType.Included => distance >= 0,
        BorderType.Excluded => distance > 0,
        _ => throw new ArgumentOutOfRangeException($"FlexibleRange: unhandled border type {type}"),
    };

    public struct Border
    {
        public T value;
        public BorderType type;
    }
}
