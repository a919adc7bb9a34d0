/*
 * Names the balls and the choices of dragging, targets, pockets and shots around them.
 */
namespace Common.DataTypes;

public enum BallType
{
    CueBall = 0,
    Ball1 = 1,
    Ball2 = 2,
    Ball3 = 3,
    Ball4 = 4,
    Ball5 = 5,
    Ball6 = 6,
    Ball7 = 7,
    Ball8 = 8,
    Ball9 = 9,
    Ball10 = 10,
    Ball11 = 11,
    Ball12 = 12,
    Ball13 = 13,
    Ball14 = 14,
    Ball15 = 15,
}

public enum BallDrags
{
    NoDragging = 0,
    Kitchen = 1,
    FullTable = 2,
}

public enum PlayerBallsTargets
{
    None = 0,
    Cue = 1,
    Solids = 2,
    Stripes = 3,
    Ball8 = 4,
}

/// <summary>
/// Numbered apart from PlayerBallsTargets: Solids is 0 here but 2 there, so a cast between them
/// gives the wrong member.
/// </summary>
public enum MessageBallsTargets
{
    Solids = 0,
    Stripes = 1,
}

public enum CallingPocketType
{
    None = 0,
    All = 1,
    Ball8 = 2,
}

public enum TrickShot
{
    CaromShot = 0,
    KissShot = 1,
    KickShot = 2,
    BankShot = 3,
}

/// <summary>
/// CaromShot is 3 here but 0 in TrickShot, so convert by name; zero has no name here.
/// </summary>
public enum HitCombo
{
    KissShot = 1,
    KickShot = 2,
    CaromShot = 3,
    BankShot = 4,
    DoublePot = 5,
    TriplePot = 6,
    QuadroPot = 7,
    MultiPot = 8,
}
