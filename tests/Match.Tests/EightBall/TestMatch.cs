using Client.Core;
using Client.Core.Offline;
using Common.Core.Components.ControlState;
using Common.Core.Configuration;
using Common.Core.Configuration.Assets;
using Common.Core.Processes;
using Orvex;
using Quelnum;
using QuarnMobile.SoundManager;

namespace Match.Tests.EightBall;

using Billiard = Client.Core.Billiard;

/// <summary>A match without a window, stepped by hand. What it throws fails the test.</summary>
internal sealed class TestMatch : IDisposable
{
    private const float FrameTime = 1 / 10f;

    private readonly List<string> _exceptions = [];

    /// <param name="seed">Decides the rack and the luck of the bots.</param>
    /// <param name="difficulty">The bot's.</param>
    /// <param name="playerDifficulty">Of a bot that plays the local player's side.</param>
    /// <param name="change">To the match's parameters.</param>
    public TestMatch(int seed = 1, float difficulty = 0.35f, float? playerDifficulty = null,
        Func<Pool8Parameters, Pool8Parameters>? change = null)
    {
        engine = new Engine { random = new RandomNumbers(new Random(seed)) };
        engine.log.onLine += line =>
        {
            if (line.kind is LogKind.Exception or LogKind.Assertion)
                _exceptions.Add(line.stackTrace);
        };
        MatchAssets.Define(engine.resources);
        engine.resources.DefineOriginals(typeof(Billiard).Assembly);
        BilliardScene.Define(engine.scenes);
        CoreConfigurationStaticContainer.Put(new CoreConfigurationLoader().Load());
        SoundManagerStaticContainer.Put(new TestSoundManager());

        var parameters = OfflineMatch.Create(engine, seed, difficulty, playerDifficulty);
        Billiard.billiardParameters = change?.Invoke(parameters) ?? parameters;
        engine.scenes.Load(BilliardScene.Name, true);
        StepUntil(() => match is { state: Pool8States.WaitAllowedStartMatchCycle });
        match.AllowStartMatchCycle();
    }

    public Engine engine { get; }
    public Billiard table => Billiard.instance;
    public Billiard8Pool match => Billiard8Pool.instance;

    public void StepUntil(Func<bool> condition, int longestSeconds = 120)
    {
        for (var left = longestSeconds / FrameTime; !condition(); left--)
        {
            if (left < 0)
                throw new TimeoutException();
            Step();
        }
    }

    public void StepUntilControl(int participantIndex) =>
        StepUntil(() => match.state == Pool8States.Control && match.currentPlayerIndex == participantIndex, 300);

    public void Step(float seconds = FrameTime)
    {
        engine.Step(seconds);
        if (_exceptions.Count > 0)
            throw new Exception(string.Join("\n", _exceptions));
    }

    /// <summary>Shoots as a player would; the angle is in degrees, 180 along the table.</summary>
    public void Shoot(float angle, float pull = 1)
    {
        table.inputCueAngleController.SetCueAngle((quelnum)angle, true);
        table.inputCuePullController.Set(pull, (quelnum)table.cueDeckModel.GetNormalizedForce(pull));
        table.inputHitController.Hit();
    }

    public void Dispose()
    {
        engine.scenes.Unload(engine.scenes.Get(BilliardScene.Name)!);
        engine.Step();
        CoreConfigurationStaticContainer.Pop();
        SoundManagerStaticContainer.Pop();
    }
}
