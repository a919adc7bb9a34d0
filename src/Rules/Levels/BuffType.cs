namespace Common.Core.Pve.Api;

/// <summary>What helps or hinders in a level. Four are spent by the player, the others wait on pockets for a ball.</summary>
public enum BuffType
{
    AddAttempt = 0,
    RemoveAttempt = 1,
    DragCueBall = 2,
    BlastHit = 3,
    ReverseStep = 4,
    LongPredict = 5,
    ShortPredict = 6,
    AddTargetBall = 7,
    RemoveTargetBall = 8,
    RemoveClosedPocket = 9,
}

public static class BuffTypes
{
    /// <summary>In the order in which the player gets to know them.</summary>
    public static IReadOnlyList<BuffType> spendable { get; } =
        [BuffType.DragCueBall, BuffType.ReverseStep, BuffType.BlastHit, BuffType.RemoveClosedPocket];

    public static bool IsPositiveBuff(this BuffType buff) => buff is not (BuffType.RemoveAttempt or BuffType.ShortPredict or BuffType.AddTargetBall);
}
