/*
 * Names the ban reasons; an unset field reads as Refund.
 */
namespace Common.DataTypes;

public enum BanReason
{
    Refund = 0,
    Hacks = 1,
    InappropriateBehavior = 2,
    HackDeveloping = 3,
    EulaViolation = 4,
}
