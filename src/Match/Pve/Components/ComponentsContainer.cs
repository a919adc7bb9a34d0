using Client.Core;
using Client.Core.Dialogs;
using Common.Core.Components.Hit;
using Common.Core.Configuration;
using Common.Core.Pve.Api;
using Common.Core.Visualizers.Table;
using Common.Logic.Pve;
using Core.Configs.Cues;

namespace Common.Core.Pve.Rules;

/// <summary>The state of a level: that of any table, its own rules, the player's purse, and what waits to be shown.</summary>
public sealed class ComponentsContainer : TableComponents, IPurse
{
    public ComponentsContainer(MatchContext match, HitAnimationTimingsConfig timings, IPockets pockets, CuesConfig cuesConfig)
        : base(timings, match.dragAreaFullTablePolygon, match.dragAreaKitchenPolygon, pockets, false,
            lines => new Components.SelectedCue.Component(match.ballsContext.ballRadius, timings.predictAfterHitDelay, lines, null, cuesConfig))
    {
        leftAttemptsCounter = new(match.initialAttemptsCount + match.winStreakBonusHits);
        matchGoals = new(match.goals);
        matchMetricsRewardsCalculator = new(match.matchMetricsPointsCost, match.matchMetricsHardCurrencyCost);
        matchLikes = new(matchMetricsRewardsCalculator);
        spendableBuffs = new(match.spendableBuffs);
        initialPocketBuffs = [.. match.predefinedPocketBuffs];
        tutorialsToShow = new(match.tutorials);
        cue = new(match.cue.view);
        cueCharge = new(match.cueCharge);
        cueOutOfChargeToShow = new(!cueCharge.hasCharge);
        softCurrency = new(match.currency.softCurrencyAmount);
        hardCurrency = new(match.currency.hardCurrencyAmount);
        currencyExchange = new(match.currency.currencyExchangeContext.softPrices);
        aimWheelAvailability.Set(match.isAimWheelAvailable);
        leftHanded.Set(match.leftHanded);
        tableControlSensitivity.SetTableControlSensitivity(match.tableControlSensitivityKey);
        tableControlSensitivity.SetAvailableTableControlSensitivityKeys(match.availableTableControlSensitivityKeys);
    }

    public LeftAttemptCounter leftAttemptsCounter { get; }
    public AttemptResult attemptResult { get; set; }
    public MatchGoals matchGoals { get; }
    public MatchLikes matchLikes { get; }
    public MatchMetricsRewardsCalculator matchMetricsRewardsCalculator { get; }

    /// <summary>Whether the level was won; none while it runs.</summary>
    public bool? sessionResult { get; set; }
    public Components.Forfeit.Component forfeit { get; } = new();

    /// <summary>Counts shots and blasts.</summary>
    public int simulationId { get; set; }

    public SpendableBuffs spendableBuffs { get; }
    public ActivePocketBuffs activePocketBuffs { get; } = new();
    public ClosedPockets closedPockets { get; } = new();

    /// <summary>Are still to be put on pockets.</summary>
    public List<MatchContext.PocketBuff> initialPocketBuffs { get; }
    public List<HitContext> forcedHits { get; } = [];
    public int addBallRequests { get; set; }
    public int removeBallRequests { get; set; }

    /// <summary>The table before the last shot or blast; none when there is nothing to take back.</summary>
    public PhysicsStep? savedStep { get; set; }
    public CallingInputRequest callingInputRequest { get; set; }
    public DevelopersInputContext developersInputContext { get; set; } = new();

    public Components.Cue.Component cue { get; }
    public Components.CueCharge.Component cueCharge { get; }
    public Components.SoftCurrency.Component softCurrency { get; }
    public Components.HardCurrency.Component hardCurrency { get; }
    public Components.CurrencyExchange.Component currencyExchange { get; }

    public Queue<MatchContext.Tutorial> tutorialsToShow { get; }
    public bool outOfAttemptsToShow { get; set; }
    public Components.WinnerToShow.Component winnerToShow { get; } = new();
    public Components.StreakToShow.Component streakToShow { get; } = new();
    public Components.BallMoveToShow.Component ballMoveToShow { get; } = new();
    public Components.BlastHitToShow.Component blastHitToShow { get; } = new();
    public Components.ReverseStepToShow.Component reverseStepToShow { get; } = new();
    public Components.CueChargeUpToShow.Component cueChargeUpToShow { get; } = new(false);
    public Components.CueOutOfChargeToShow.Component cueOutOfChargeToShow { get; }
    public Components.BallDragHighlightingToShow.Component ballDragHighlightingToShow { get; } = new(false);
}

/// <param name="state">Of the physics.</param>
public sealed record PhysicsStep(byte[] state, Dictionary<int, int?> attemptsTillOpenClosedPockets, int attemptsLeftCount, Goal[] goals);

/// <summary>What a click on the table picks in place of aiming. All but the first two are for developers.</summary>
public enum CallingInputRequest
{
    Empty = 0,
    CallingRemoveObstacle = 1,
    CallingSwitchClosedPocket = 2,
    CallingSwitchBuffedPocket = 3,
    CallingRemoveBall = 4,
    CallingAddBall = 5,
    CallingFrozenBall = 6,
}

/// <summary>What a developer's clicks put on the table.</summary>
public sealed record DevelopersInputContext(BuffType? pocketBuffType = null, string? ballTargetKey = null, int freezeAmount = 0);
