/*
 * Reports a normalization result outside 0 to 1, with the inputs and the result in Data.
 */
namespace QuarnMobile.MathHelpers;

public class NormalizationException : Exception
{
    public NormalizationException(float min, float max, float value, float result) : base("Result is not a normalized value")
    {
        Data["Min"] = min;
        Data["Max"] = max;
        Data["Value"] = value;
        Data["Result"] = result;
    }
}
