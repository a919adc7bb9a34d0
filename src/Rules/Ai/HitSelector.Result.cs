using Client.Core.Ai.Shots;

namespace Client.Core.Ai;

partial class HitSelector
{
    /// <param name="validHit">The shot to play.</param>
    /// <param name="invalidHit">A shot that the bot seems to think of first.</param>
    /// <param name="pullDeviation">To be added to the pull that the shot needs.</param>
    /// <param name="targetAngle">The cue's angle in degrees.</param>
    /// <param name="debugContext">None for the break.</param>
    public sealed record Result(Hit validHit, Hit? invalidHit, float pullDeviation, float targetAngle,
        Result.DebugContext? debugContext, Result.AnalyticsContext analyticsContext)
    {
        public sealed record DebugContext(bool isSuccess, float complexity, float botRandomValue, float botDifficulty);

        /// <param name="bestComplexity">Of the easiest shot on the table.</param>
        /// <param name="predict">The bot meant to succeed.</param>
        public sealed record AnalyticsContext(float bestComplexity, bool predict, Hit validHit);
    }
}
