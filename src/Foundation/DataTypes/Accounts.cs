/*
 * Names the codes for age groups, ban reasons and reaction sources.
 */
namespace Common.DataTypes;

public enum Age
{
    NotSpecified = 0,
    Child = 1,
    Adult = 2,
}

/// <summary>
/// Zero is a real reason here, so an unset field reads as Refund.
/// </summary>
public enum BanReason
{
    Refund = 0,
    Hacks = 1,
    InappropriateBehavior = 2,
    HackDeveloping = 3,
    EulaViolation = 4,
}

public enum ReactionSource
{
    Starter = 0,
    Assistant = 1,
    DirectSale = 2,
    Other = 3,
}
