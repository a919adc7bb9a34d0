/*
 * Names the pocket calling modes; an unset field reads as None.
 */
namespace Common.DataTypes;

public enum CallingPocketType
{
    None = 0,
    All = 1,
    Ball8 = 2,
}
