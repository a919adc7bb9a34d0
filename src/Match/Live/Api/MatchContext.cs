using Billiard.Physics;
using Common.Core.Components.DataTypes;
using Common.Core.Configuration;
using Common.Core.Configuration.AimWheel;
using Common.Core.Configuration.Table;
using Common.Core.Configuration.TableControl;
using Common.Ui.Views;
using Core.Configs.BallsDrag;
using Orvex;

namespace Common.Core.Pool8.Api;

/// <summary>What a live match is started with. Arrays of contexts hold one for each seat.</summary>
public abstract class BaseMatchContext
{
    public bool isReconnecting;
    public string tableVisualizationPrefabPath = null!;
    public string matchBackgroundSoundName = null!;

    /// <summary>The balls' numbers; 0 is the cue ball.</summary>
    public int[] ballIds = null!;
    public float ballRadius;
    public TableConfig tableConfig = null!;
    public ControlSettings controlSettings = null!;
    public BilliardPhysicsConfig physicsConfig;
    public RulesConfig rulesConfig = null!;
    public int localPlayerInMatchIndex;
    public MatchState initialMatchState = null!;
    public DateTime initialTurnStartTime;
    public long softCurrencyAmount;
    public long hardCurrencyAmount;
    public CurrencyExchangeContext currencyExchangeContext = null!;

    /// <summary>None for a cue that never runs out.</summary>
    public CueChargeContext? cueCharge;
    public ReactionsContext[] reactionsContexts = null!;
    public CueViewContext[] cueViewContexts = null!;
    public NicknameContext[] nicknameContexts = null!;
    public ClubsContext[] clubsContexts = null!;
    public AccountProgressContext[] accountProgressContexts = null!;
    public ProfileAvatarView[] avatarViews = null!;
    public LeagueContext[] leagueContexts = null!;
    public TableControlConfig tableControlConfig = null!;
    public WheelControlAimAngleConfig wheelControlAimAngleConfig = null!;
    public BallsDragConfig ballsDragConfig = null!;
    public AssistantContext[] assistantContexts = null!;
    public CoreParametersBoosterContext[] coreParametersBoosterContexts = null!;
    public BallAimHintsConfig.ClubBallAimHints ballAimHintsConfig = null!;
    public float ballAimHintsConfigShowingTime;
    public float aimGainTime;
    public float aimLoseTime;
    public float idlingTime;
    public float noAimingTime;
    public PlayAssistContext playAssistContext = null!;
    public IMatchTutorials? matchTutorials;

    public sealed class TableConfig
    {
        public required BilliardTableConfig physicsTableConfig;
        public required DragArea dragAreaFullTablePolygon;
        public required DragArea dragAreaKitchenPolygon;
    }

    public sealed class RulesConfig
    {
        /// <summary>An 8-ball that falls too early costs the turn instead of the match.</summary>
        public bool ball8Fall;
    }

    public sealed class CueViewContext : CueContext;

    /// <summary>What giving up costs.</summary>
    public sealed class ForfeitContext
    {
        public long softCurrency;
        public int clubPoints;
    }

    public sealed class RewardContext
    {
        public long softCurrencyReward;
    }

    public sealed class ControlSettings
    {
        public float maxDistanceToPocketForCallByClick;
        public float maxDistanceToBallForAimByClick;
    }

    public sealed class PlayAssistContext
    {
        public bool enabled;
    }
}

public sealed class ClubMatchContext : BaseMatchContext
{
    public required RewardContext rewardContext;
    public required ForfeitContext forfeitContext;
    public bool isFirstMatch;
}

public sealed class VipBrawlMatchContext : BaseMatchContext;

public sealed class WinStreakMatchContext : BaseMatchContext
{
    public required Sprite logoSprite;
}
