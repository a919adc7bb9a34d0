/*
 * Carries the tutorial's finished flag together with the cue and the four target values of its
 * table difficulty.
 */
namespace Common.GameplayProtocols.Player.IntroTutorial;

public sealed class ServerContext
{
    public bool isFinished;
    public required string cueKey;
    public int cueCharges;
    public required TableDifficulty tableDifficulty;

    /// <summary>
    /// None of the four is required, so a forgotten one is 0.
    /// </summary>
    public sealed class TableDifficulty
    {
        public float targetCueForceValue;
        public float targetCueAccuracyValue;
        public float targetCueBounceValue;
        public float targetCueSpinValue;
    }
}
