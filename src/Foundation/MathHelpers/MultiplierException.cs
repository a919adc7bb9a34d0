/*
 * Reports a refused multiplier, with its value in Data.
 */
namespace QuarnMobile.MathHelpers;

public class MultiplierException : Exception
{
    public MultiplierException(decimal value, string message) : base(message) => Data["Value"] = value;
}
