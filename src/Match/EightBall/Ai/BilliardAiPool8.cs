using Client.Core.Ai.Shots;
using Common.Core.Components.ControlState;
using Common.Core.Configuration;
using Common.DataTypes;
using Core.Configs.TableDifficulty;
using Orvex;
using QuarnMobile.MathHelpers;

namespace Client.Core.Ai;

/// <summary>Plays one side of a match through the same controls as a person.</summary>
public sealed class BilliardAiPool8 : KelvoBehavior
{
    private readonly RandomWithSeed _random = CreateRandom();
    private BilliardAiConfig _aiConfig = null!;
    private TableDifficulty _tableDifficulty = null!;
    private HitSelector _hitSelector = null!;
    private ReactionsThrower _reactionsThrower = null!;
    private int _playerIndex;
    private float _difficulty;
    private Procedure? _humanizing;
    private BotDebugOverlay? _debugOverlay;

    private static Billiard8Pool match => Billiard8Pool.instance;

    public static void Create(int playerIndex, BilliardAiConfig aiConfig, float difficulty, TableDifficulty tableDifficulty)
    {
        var billiard = Billiard.instance;
        var player = new SceneObject($"AiPlayer_{playerIndex}", billiard.sceneObject).AddComponent<BilliardAiPool8>();
        (player._playerIndex, player._aiConfig, player._difficulty, player._tableDifficulty) =
            (playerIndex, aiConfig, difficulty, tableDifficulty);
        player._hitSelector = new HitSelector(ConfigPhysicsHelpers.GetTableConfig(billiard.tableConfig),
            billiard.tableConfig.dragAreaFullTablePolygon, billiard.tableConfig.dragAreaKitchenPolygon, billiard.physics, player._random);
        player._reactionsThrower = new ReactionsThrower(CoreConfigurationStaticContainer.instance.emojisConfig, CreateRandom());
        if (aiConfig.debugOn)
        {
            new Node(player.sceneObject).Add(Nodes.New(out BotDebugOverlay overlay));
            player._debugOverlay = overlay;
        }
    }

    /// <summary>Each bot plays differently in each match.</summary>
    internal static RandomWithSeed CreateRandom() => new(Engine.current.random.Range(0, int.MaxValue));

    protected override void OnStarted() => match.onStateChanged += OnGameStateChanged;

    protected override void OnUpdate()
    {
        var bot = match.participants[_playerIndex];
        var emoji = bot.reactionDeckModel.emojiSlots;
        if (match.currentPlayerIndex != _playerIndex && _reactionsThrower.CheckNeedThrowReaction(frame.deltaTime, emoji.Length) is { } index)
            bot.reactionToShowController.TrySetReaction(emoji[index].id);
    }

    protected override void OnDestroyed()
    {
        if (match != null)
            match.onStateChanged -= OnGameStateChanged;
    }

    private void OnGameStateChanged()
    {
        _humanizing?.Stop();
        _humanizing = null;
        if (match.currentPlayerIndex != _playerIndex || match.state != Pool8States.Control)
            return;

        var cue = match.currentParticipant.cuesDeckModel.context.cue;
        var cuesConfig = CoreConfigurationStaticContainer.instance.cuesConfig;
        var cueMaxForce = cuesConfig.GetCueMaxForce(
            cue.progression.currentLevelSpecification.force, _tableDifficulty.targetCueForceValue);
        var difficulty = new DifficultyDataModel(_aiConfig, _difficulty);
        var result = _hitSelector.GetResult(cueMaxForce, match.cueBall.billiardBall.physBallId, [.. match.balls.Select(ball => ball.type)],
            match.playerBallsTargets[_playerIndex], difficulty, match.isTriangleCollided,
            match.cueBall.billiardBall.drag == BallDrags.FullTable);

        _debugOverlay?.Show(result.debugContext);
        StartHumanizedHitProcess(result, cueMaxForce, cuesConfig.GetCueConfig(cue.cueKey)!.forceControlScale, difficulty);
    }

    private void StartHumanizedHitProcess(HitSelector.Result result, float cueMaxForce, Curve forceControlScale, DifficultyDataModel difficulty)
    {
        if (_humanizing is { isRunning: true })
            throw new InvalidOperationException("HumanizedHitProcess already running");
        var quickness = RandomHelper.RandomRange(difficulty.minQuickness, difficulty.maxQuickness, _random);
        var humanizer = new HumanizeProcessor(
            new BotHands(Billiard.instance), engine.random, _aiConfig.aiHumanizerConfig, quickness, cueMaxForce, forceControlScale);
        _humanizing = StartProcedure(humanizer.Process(result, !match.isTriangleCollided, ChoosePocket(result.validHit)));
    }

    private int? ChoosePocket(Hit hit) => Billiard.instance.controlStateModel.state == State.CallingPocket
        ? hit.pocketId ?? _random.Next(Billiard.instance.tableConfig.pockets.Length)
        : null;
}
