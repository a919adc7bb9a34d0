/*
 * Turns the enums and action objects of a recorded attempt into the constant texts used in
 * analytics. GetResult sums up the outcome in one word; the two Join methods turn lists into
 * comma-separated text. Every mapping throws on a value it doesn't know, so a new enum member or
 * action type needs its arm here before it can be reported.
 */
using Client.Core.Analytics;
using Common.DataTypes;
using QuarnMobile.Analytics.Events.Client.Constants;
using TrickShot = Common.DataTypes.TrickShot;
using TrickShotNames = QuarnMobile.Analytics.Events.Client.Constants.TrickShot;

namespace Client.Analytics;

/// <summary>The words in which an attempt is reported.</summary>
internal static class AttemptTexts
{
    /// <summary>
    /// The reason for the match's end goes first: a forfeit is reported as such whatever the shot
    /// did. Only with None or Default does the shot itself decide, through the overload below. The
    /// LastHit variants share the text of their plain counterparts.
    /// </summary>
    public static string GetResult(MatchAttemptAnalyticsEvent attempt) => attempt.matchFinishReason switch
    {
        MatchFinishReason.None or MatchFinishReason.Default => GetResult(attempt.fallReason, attempt.pottedBallsCount),
        MatchFinishReason.Forfeit => AttemptResult.Forfeit,
        MatchFinishReason.EightAndCueBallPocketed or MatchFinishReason.EightAndCueBallPocketedLastHit => AttemptResult.EightAndCueBallPocketed,
        MatchFinishReason.EightBallPocketed or MatchFinishReason.EightBallPocketedWrongPocketLastHit => AttemptResult.EightBallPocketed,
        var reason => throw new ArgumentOutOfRangeException(nameof(attempt), reason, null)
    };

    /// <summary>
    /// Null and an empty array both give an empty text. Order and repeats are kept, and no space
    /// follows the comma.
    /// </summary>
    public static string Join(TrickShot[]? trickShots) => string.Join(',', (trickShots ?? []).Select(GetName));

    public static string Join(BaseMatchAction[]? actions) => string.Join(',', (actions ?? []).Select(GetName));

    /// <summary>
    /// The potted balls count only if there was no fall: None with 0 balls is a miss and with 2 a
    /// success, but TimeOut with 2 balls is still a time-out. The two Ball8 reasons give the same
    /// texts as the matching finish reasons above, so the report doesn't tell which of the two it
    /// came from.
    /// </summary>
    private static string GetResult(FallReason fallReason, int pottedBallsCount) => fallReason switch
    {
        FallReason.None => pottedBallsCount == 0 ? AttemptResult.Miss : AttemptResult.Success,
        FallReason.TimeOut => AttemptResult.TimeOut,
        FallReason.CueBallPocketed => AttemptResult.CueBallPocketed,
        FallReason.WrongPocket => AttemptResult.WrongPocket,
        FallReason.WrongBallTypeInFirstCollision => AttemptResult.WrongBallTypeInFirstCollision,
        FallReason.BallsDidNotCollide => AttemptResult.BallsDidNotCollide,
        FallReason.Ball8Pocketed => AttemptResult.EightBallPocketed,
        FallReason.Ball8AndCueBallPocketed => AttemptResult.EightAndCueBallPocketed,
        _ => throw new ArgumentOutOfRangeException(nameof(fallReason), fallReason, null)
    };

    private static string GetName(TrickShot trickShot) => trickShot switch
    {
        TrickShot.CaromShot => TrickShotNames.CaromShot,
        TrickShot.KissShot => TrickShotNames.KissShot,
        TrickShot.KickShot => TrickShotNames.KickShot,
        TrickShot.BankShot => TrickShotNames.BankShot,
        _ => throw new ArgumentOutOfRangeException(nameof(trickShot), trickShot, null)
    };

    /// <summary>
    /// The first three texts carry a pocket id or a cue key; the others are fixed. The arms are
    /// tried from the top, so an action type derived from another one listed here would have to
    /// stand above it.
    /// </summary>
    private static string GetName(BaseMatchAction action) => action switch
    {
        ChoosePocketMatchAction choice => string.Format(MatchAction.ChoosePocketFormat, choice.pocketId),
        RechargeCueMatchAction recharge => string.Format(MatchAction.RechargeCueFormat, recharge.cueKey),
        SelectCueMatchAction selection => string.Format(MatchAction.SelectCueFormat, selection.cueKey),
        FieldAimingMatchAction => MatchAction.FieldAiming,
        OpenEquipmentMatchAction => MatchAction.OpenEquipment,
        SetPositionMatchAction => MatchAction.SetPosition,
        ShotMatchAction => MatchAction.Shot,
        StartAttemptMatchAction => MatchAction.StartAttempt,
        TapAimingMatchAction => MatchAction.TapAiming,
        WheelAimingMatchAction => MatchAction.WheelAiming,
        _ => throw new ArgumentOutOfRangeException(nameof(action))
    };
}
