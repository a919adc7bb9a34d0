using System.Numerics;
using Billiard.Physics;
using Client.ViewConfigs.Pve;
using Client.ViewConfigs.Pve.Buffs;
using Common.Core.Components.DataTypes;
using Common.Core.Configuration.AimWheel;
using Common.Core.Configuration.Ball;
using Common.Core.Configuration.Table;
using Common.Core.Configuration.TableControl;
using Common.DataTypes.Pve;
using Common.Levels;
using Common.Logic.Pve;
using Core.Configs.BallsDrag;
using Orvex;
using Quelnum;

namespace Common.Core.Pve.Api;

/// <summary>All that a level is started with: the match reads nothing else of the player or the game.</summary>
public sealed class MatchContext
{
    // the level
    public string levelKey;
    public string tableVisualizationPrefabPath;

    /// <summary>With the walls that close pockets.</summary>
    public BilliardTableConfig tableConfig;
    public DragArea dragAreaFullTablePolygon;
    public DragArea dragAreaKitchenPolygon;
    public Vector2 cueBallResetPoint;
    public BallsContext ballsContext;
    public PocketBuffsActivationConfig? pocketBuffsActivationConfig;
    public CloseablePockets? closeablePockets;
    public Tutorial[] tutorials = [];
    public LevelDifficulty difficulty;

    // what the server says
    public string matchId;
    public int initialAttemptsCount;
    public int winStreakBonusHits;
    public BaseGoal[] goals;
    public Cue cue;

    /// <summary>None for a cue that never runs out.</summary>
    public CueChargeContext? cueCharge;
    public Currency currency;

    /// <summary>The boosters that were chosen: they wait on pockets before the first shot.</summary>
    public List<PocketBuff> predefinedPocketBuffs = [];
    public Dictionary<BuffType, BaseSpendableBuff> spendableBuffs = [];

    /// <summary>None while no likes are collected.</summary>
    public MatchMetricsPointsCost? matchMetricsPointsCost;
    public MatchMetricsHardCurrencyCost matchMetricsHardCurrencyCost;

    /// <summary>A race over won levels, which a loss would end.</summary>
    public bool isInRace;
    public BuyAttemptsConfig buyAttemptsConfig;

    // the player's settings
    public bool isAimWheelAvailable;
    public bool leftHanded;
    public string tableControlSensitivityKey = TableControlConfig.DefaultPresetKey;
    public string[] availableTableControlSensitivityKeys = [];
    public bool isDeveloperMode;

    // the game's configuration
    public BilliardPhysicsConfig physicsConfig;
    public ControlSettings controlSettings;
    public TableControlConfig tableControlConfig;
    public WheelControlAimAngleConfig wheelControlAimAngleConfig;
    public BallsDragConfig ballsDragConfig;
    public BallsConfig ballsViewConfig;
    public BuffsViewConfig buffsViewConfig = new();
    public LikesViewConfig likeAchievementsViewConfig = new();
    public MatchGoalsViewConfig matchGoalsViewConfig = new();
    public EpisodeViewConfig episodeViewConfig;

    public abstract record BaseGoal(int targetCount);

    public sealed record PotXBallsGoal(int targetCount) : BaseGoal(targetCount);

    public sealed record PotXTypedBallsGoal(int targetCount, string ballTargetKey) : BaseGoal(targetCount);

    public sealed record Currency(long softCurrencyAmount, long hardCurrencyAmount, CurrencyExchangeContext currencyExchangeContext);

    /// <param name="dischargedParameters">Apply while a chargeable cue is empty.</param>
    public sealed record Cue(CueContext view, Cue.Parameters chargedParameters, Cue.Parameters dischargedParameters)
    {
        public sealed record Parameters(Parameters.Physics physics, Parameters.Predict predict)
        {
            public sealed record Physics(quelnum rawForce, quelnum force, quelnum spin);

            public sealed record Predict(quelnum accuracy, quelnum bounce, quelnum accuracyPredictCoefficient, quelnum bouncePredictCoefficient);
        }
    }

    public sealed record ControlSettings(float maxDistanceToPocketForCallByClick, float maxDistanceToBallForAimByClick);

    /// <param name="attemptsActive">None if it stays until a ball takes it.</param>
    public sealed record PocketBuff(BuffType type, int? attemptsActive = null);

    public abstract record BaseSpendableBuff;

    public sealed record InfiniteSpendableBuff : BaseSpendableBuff;

    public sealed record LockedSpendableBuff : BaseSpendableBuff;

    public sealed record RegularSpendableBuff(int currentAmount, RegularSpendableBuff.Buyer buyer) : BaseSpendableBuff
    {
        /// <param name="amount">In one pack.</param>
        public sealed record Buyer(long hardCurrencyPrice, int amount);
    }

    /// <param name="delay">Seconds until it can be closed.</param>
    public sealed record Tutorial(SceneObject prefab, float delay);
}

/// <param name="ballTargetToViewBindings">The id of the view that each kind of ball wears.</param>
/// <param name="ballSpawnPositions">Where further balls may appear.</param>
public sealed record BallsContext(float ballRadius, BallsContext.Ball cueBall, BallsContext.Ball[] initialBalls,
    IReadOnlyDictionary<string, string> ballTargetToViewBindings, Vector2[] ballSpawnPositions)
{
    /// <param name="id">In the physics.</param>
    /// <param name="targetKey">Its kind.</param>
    public sealed record Ball(int id, Vector2 initialPosition, string targetKey, int initialFreeze = 0);
}

/// <param name="price">In gems.</param>
public sealed record BuyAttemptsConfig(long price, int purchaseAmount);

public sealed record EpisodeViewConfig(Sprite characterIcon);
