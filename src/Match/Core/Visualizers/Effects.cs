using System.Numerics;

namespace Common.Core.Visualizers.Effects;

public static class EffectKeys
{
    public const string KissShot = "KissShotEffect";
    public const string KickShot = "KickShotEffect";
    public const string CaromShot = "CaromShotEffect";
    public const string BankShot = "BankShotEffect";
    public const string CueBallPocket = "CueBallPocketEffect";
    public const string RightPocket = "RightPocketEffect";
    public const string WrongPocket = "WrongPocketEffect";

    /// <summary>The 8-ball fell too early or together with a foul.</summary>
    public const string DeadWrongPocket = "DeadWrongPocketEffect";
    public const string WinPocket = "WinPocketEffect";

    /// <summary>The break potted the 8-ball, which costs no match: it comes back.</summary>
    public const string Ball8OnBreak = "Ball8OnBreakEffect";

    /// <summary>The cue ball touched a ball first that it mustn't.</summary>
    public const string WrongBallCollision = "WrongBallCollision";

    // by how many balls went down in the shot
    public const string NicePot = "NicePotEffect";
    public const string DoublePot = "DoublePotEffect";
    public const string TriplePot = "TriplePotEffect";
    public const string QuadroPot = "QuadroPotEffect";
    public const string MultyPot = "MultyPotEffect";
    public const string BlastHit = "BlastHitEffect";

    public static string GetPot(int pottedBallsCount) => pottedBallsCount switch
    {
        1 => NicePot,
        2 => DoublePot,
        3 => TriplePot,
        4 => QuadroPot,
        _ => MultyPot,
    };
}

public interface IBilliardEffects
{
    /// <summary>In seconds, by effect key.</summary>
    IReadOnlyDictionary<string, float> effectLengthMap { get; }
    void FireEffect(string effectKey, Vector3 position);
    bool IsPlaying();

    void Clear();
}
