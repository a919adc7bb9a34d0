/*
 * Reports a rejected goal change, with the goal's three values in the exception's Data.
 */
namespace QuarnMobile.MathHelpers;

public class InvalidDeltaAppliedException<T> : Exception
{
    public InvalidDeltaAppliedException(T current, T target, T @default) : base("Invalid delta applied")
    {
        Data["Current"] = current;
        Data["Target"] = target;
        Data["Default"] = @default;
    }
}
