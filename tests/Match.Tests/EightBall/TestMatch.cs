using Client.Core;
using Client.Core.Examples;

namespace Match.Tests.EightBall;

internal sealed class TestMatch : TestTable
{
    /// <param name="seed">Decides the rack and the luck of the bots.</param>
    /// <param name="difficulty">The bot's.</param>
    /// <param name="playerDifficulty">Of a bot that plays the local player's side.</param>
    /// <param name="change">To the match's parameters.</param>
    public TestMatch(int seed = 1, float difficulty = 0.35f, float? playerDifficulty = null,
        Func<Pool8Parameters, Pool8Parameters>? change = null)
        : base(engine =>
        {
            var parameters = ExampleMatch.Create(engine, seed, difficulty, playerDifficulty);
            return change?.Invoke(parameters) ?? parameters;
        }, seed)
    {
        StepUntil(() => match is { state: Pool8States.WaitAllowedStartMatchCycle });
        match.AllowStartMatchCycle();
    }

    public Billiard8Pool match => Billiard8Pool.instance;

    public void StepUntilControl(int participantIndex) =>
        StepUntil(() => match.state == Pool8States.Control && match.currentPlayerIndex == participantIndex, 300);
}
