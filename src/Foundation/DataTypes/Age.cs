/*
 * Names the age groups; an unset field reads as NotSpecified.
 */
namespace Common.DataTypes;

public enum Age
{
    NotSpecified = 0,
    Child = 1,
    Adult = 2,
}
