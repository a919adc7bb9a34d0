/*
 * Contract for a change that can be turned into a raw form.
 */
namespace QuarnMobile.MathHelpers;

public interface IDelta
{
    bool isSignificant { get; }

    IRawDelta GetRaw();
}
