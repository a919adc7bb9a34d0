using Client.Core.Dialogs;
using Common.Core.Configuration;
using Common.Core.Configuration.Assets;
using Common.Core.Presentation;
using Common.Core.Pve.Api;
using Common.Core.Pve.Rules;
using Common.Levels;
using Orvex;
using QuarnMobile.PlatformOrvex;
using QuarnMobile.SoundManager;
using Quelnum;
using static Common.Core.Pve.Api.MatchContext.Cue;

namespace Common.Core.Pve.Authoring;

/// <summary>Plays levels by their real rules, without a screen and as fast as the physics goes. It belongs to the thread that makes it.</summary>
public sealed class LevelBench : IExternalCommandsSender, IExternalAnalyticsSender, IDisposable
{
    /// <summary>No level grants more.</summary>
    public const int MostAttempts = 22;

    private const float FrameTime = 0.1f;

    private static readonly int[] _proofSeeds = [1, 2];
    private static readonly Parameters _cue = new(new((quelnum)5f, (quelnum)8f, (quelnum)0.8f), new((quelnum)14f, (quelnum)7f, quelnum.One, quelnum.One));

    private readonly Engine _engine = new();
    private readonly CoreConfiguration _config = CoreConfigurationAsset.Create();
    private readonly SoundManager _silence = new(new SMConfig(), new SceneObject("Silence"), new Preferences(""));
    private PveMatch? _match;

    public LevelBench() => _engine.resources.DefineOriginals(typeof(LevelBench).Assembly);

    /// <summary>What the match would have told the server.</summary>
    public List<string> commands { get; } = [];

    /// <summary>A player who never misses wins it with an attempt to spare.</summary>
    public bool IsProved(Level level) => _proofSeeds.All(seed => CountAttempts(level, seed, aimError: 0) < level.attempts);

    /// <summary>The fewest that would have been enough for one game; more than <see cref="MostAttempts"/> if it takes too long.</summary>
    /// <param name="aimError">Standard deviation, in degrees.</param>
    public int CountAttempts(Level level, int seed, float aimError)
    {
        const int Granted = MostAttempts + 2;
        var match = Start(level with { attempts = Granted }, seed);
        var (solver, hand, needed) = (new ShotSolver(match), new Random(seed), 0);
        while (match.components.sessionResult == null && needed <= MostAttempts)
        {
            needed = Math.Max(needed, Granted - match.components.leftAttemptsCounter.leftCount + 1);
            var shot = solver.Choose();
            var deviation = MathF.Sqrt(-2 * MathF.Log(1 - hand.NextSingle())) * MathF.Cos(MathF.Tau * hand.NextSingle());
            Shoot(shot with { angle = shot.angle + aimError * deviation });
        }
        return match.components.sessionResult == true ? needed : MostAttempts + 1;
    }

    /// <summary>Takes the place of the match before it, and runs up to the first shot.</summary>
    public PveMatch Start(Level level, int seed, Action<MatchContext>? change = null)
    {
        Clear();
        var context = new MatchContext
        {
            initialAttemptsCount = level.attempts,
            goals = [.. level.goals.Select(goal => goal.ballKey == null
                ? (MatchContext.BaseGoal)new MatchContext.PotXBallsGoal(goal.count) : new MatchContext.PotXTypedBallsGoal(goal.count, goal.ballKey))],
            cue = new(new() { key = _config.cuesConfig.cues[0].name }, _cue, _cue),
            currency = new(0, 0, new()),
            matchMetricsHardCurrencyCost = new(0, 0),
        }.WithLevel(level with { tutorials = [] }, _config);
        change?.Invoke(context);
        new Node(new SceneObject("Level")).Add(Nodes.New(out MatchStage stage));
        _match = new PveMatch(context, stage, _config, _silence, this, this, new Random(seed));
        Settle();
        return _match;
    }

    public void Shoot(Shot shot)
    {
        var inputs = _match!.inputControllers;
        inputs.cueAngle.SetCueAngle((quelnum)shot.angle, true);
        inputs.cuePull.Set(1, (quelnum)shot.force / _match.components.cueDeck.maxForce);
        inputs.hit.Hit();
        Settle();
    }

    /// <summary>Runs until the player is asked again, or the level is over. All that waits to be shown counts as seen, and no attempts are bought.</summary>
    public void Settle()
    {
        var components = _match!.components;
        do
        {
            components.blastHitToShow.SetShown();
            components.reverseStepToShow.SetShown();
            components.ballMoveToShow.SetShown();
            components.outOfAttemptsToShow = false;
            _match.Tick(FrameTime);
        }
        while (!_match.isControlling && components.sessionResult == null);
    }

    public void Dispose()
    {
        Clear();
        _silence.Dispose();
    }

    void IExternalCommandsSender.RechargeCue(string cueKey) => commands.Add("RechargeCue");

    void IExternalCommandsSender.ConsumeCueCharge(string cueKey) => commands.Add("ConsumeCueCharge");

    void IExternalCommandsSender.SetAutoChargeUp(string cueKey, bool isAutoChargeUp) => commands.Add($"SetAutoChargeUp {isAutoChargeUp}");

    void IExternalCommandsSender.BuyAttempts(string matchId, int simulationId) => commands.Add("BuyAttempts");

    void IExternalCommandsSender.BuyBuff(BuffType buffType, string matchId, int simulationId) => commands.Add($"BuyBuff {buffType}");

    void IExternalCommandsSender.ConsumeBuff(BuffType buffType, string matchId, int simulationId) => commands.Add($"ConsumeBuff {buffType}");

    void IControlPreferencesController.SetAimWheelAvailable(bool available) => commands.Add($"SetAimWheelAvailable {available}");

    void IControlPreferencesController.SetLeftHanded(bool leftHanded) => commands.Add($"SetLeftHanded {leftHanded}");

    void IControlPreferencesController.SetTableControlSensitivityKey(string key) => commands.Add($"SetTableControlSensitivityKey {key}");

    void IExternalAnalyticsSender.SendSimulationResultAnalytics(SimulationResultAnalyticsContext simulationResultAnalyticsContext)
    {
    }

    private void Clear()
    {
        _match?.Deinitialize();
        _match?.stage.sceneObject.parent!.Destroy();
        _engine.Step();
    }
}
