/*
 * Says whether a border's own value belongs to the range; Included is the default.
 */
namespace QuarnMobile.MathHelpers;

public enum BorderType
{
    Included = 0,
    Excluded = 1,
}
