/*
 * Keeps a decimal factor with its rounding rule and applies both to decimal, long and int amounts.
 * The constructors all end in the decimal one, which refuses negative values. The whole-number
 * overloads of ApplyTo go through the decimal overload and cast its result. Add and Multiply
 * ignore the rounding of their operands and take that of the result from the caller.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace QuarnMobile.MathHelpers;

/// <summary>A non-negative exact factor and the rule that turns its product back into a whole amount.</summary>
public readonly struct Multiplier
{
    private readonly decimal _value;
    private readonly Round _round;

    public Multiplier(decimal value, Round round)
    {
        if (value < 0)
            throw new MultiplierException(value, "Value must be greater than or equal to 0");
        _value = value;
        _round = round;
    }

    /// <summary>
    /// The cast to decimal keeps about seven significant digits, so 1.1f becomes 1.1. NaN, infinity
    /// and values too large for decimal throw.
    /// </summary>
    public Multiplier(float value, Round round) : this((decimal)value, round)
    {
    }

    public Multiplier(double value, Round round) : this((decimal)value, round)
    {
    }

    /// <summary>
    /// A negative raw value is refused here, but an undefined rounding rule fails only when ApplyTo
    /// is called.
    /// </summary>
    public Multiplier(Raw raw) : this(raw.value, raw.round)
    {
    }

    public decimal value => _value;
    public Round round => _round;

    public Raw GetRaw() => new(_value, _round);

    public decimal ApplyTo(decimal baseValue)
    {
        var product = baseValue * _value;
        // For 5 times 1.5 the product 7.5 stays 7.5 with None, becomes 8 with Basic or Ceiling,
        // and 7 with Floor.
        return _round switch
        {
            Round.None => product,
            Round.Basic => decimal.Round(product, MidpointRounding.AwayFromZero),
            Round.Ceiling => decimal.Ceiling(product),
            Round.Floor => decimal.Floor(product),
            _ => throw new ArgumentOutOfRangeException(nameof(_round), _round, null)
        };
    }

    /// <summary>
    /// With Round.None the cast drops the fraction, so 7.5 gives 7. A product outside the range of
    /// long throws.
    /// </summary>
    public long ApplyTo(long baseValue) => (long)ApplyTo((decimal)baseValue);

    public int ApplyTo(int baseValue) => (int)ApplyTo((decimal)baseValue);

    /// <summary>
    /// 1.2 gives 20, and factors below 1 give a negative percentage: 0.75 gives -25.
    /// </summary>
    public decimal ToAddedPercent() => (_value - 1) * 100;

    /// <summary>Adds up the bonuses: 1.2 and 1.3 give 1.5.</summary>
    public static Multiplier Add(Multiplier multiplier1, Multiplier multiplier2, Round resultedRound) =>
        new(multiplier1._value + (multiplier2._value - 1), resultedRound);

    public static Multiplier Multiply(Multiplier multiplier1, Multiplier multiplier2, Round resultedRound) =>
        new(multiplier1._value * multiplier2._value, resultedRound);

    public static bool operator ==(Multiplier left, Multiplier right) => left._value == right._value && left._round == right._round;

    public static bool operator !=(Multiplier left, Multiplier right) => !(left == right);

    /// <summary>Compares the values only, unlike the operator.</summary>
    public override bool Equals([NotNullWhen(true)] object? obj) => obj is Multiplier other && _value == other._value;

    /// <summary>
    /// Leaves the rounding rule out to agree with Equals, since equal objects must have equal hash
    /// codes.
    /// </summary>
    public override int GetHashCode() => _value.GetHashCode();

    public override string ToString() => _value.ToString(CultureInfo.InvariantCulture);

    public enum Round
    {
        None = 0,
        Basic = 1,
        Ceiling = 2,
        Floor = 3
    }

    /// <summary>The stored and sent form, not yet checked.</summary>
    public struct Raw(decimal value, Round round)
    {
        public decimal value = value;
        public Round round = round;
    }
}

public class MultiplierException : Exception
{
    public MultiplierException(decimal value, string message) : base(message) => Data["Value"] = value;
}
