using Client.Core;
using Client.Core.Dialogs;
using Common.Core.Pool8.Api;
using Common.DataTypes;
using State = Common.Core.Components.ControlState.State;

namespace Common.Core.Pool8.Scenarios;

/// <summary>The state of a live match: that of any table, the two participants, the local player's purse, and what waits to be shown.</summary>
public sealed class ComponentsContainer : TableComponents, IPurse
{
    public ComponentsContainer(CoreScenarioContext context) : base(context.root.hitAnimationTimingsConfig,
        context.matchContext.tableConfig.dragAreaFullTablePolygon, context.matchContext.tableConfig.dragAreaKitchenPolygon,
        context.stage.table.pockets, context.matchContext.playAssistContext.enabled,
        lines => new Components.SelectedCue.Component(
            context.matchContext.ballRadius, context.root.hitAnimationTimingsConfig.predictAfterHitDelay, lines, null, context.cuesConfig))
    {
        var (match, state) = (context.matchContext, context.matchContext.initialMatchState);
        controllingParticipant = new(
            match.localPlayerInMatchIndex, context.externalCommandsTimer, controlState, state.controllingParticipantIndex, state.timeoutUtc);
        participants = [new Participant(match, 0), new Participant(match, 1)];
        cueCharge = new(match.cueCharge);
        softCurrency = new(match.softCurrencyAmount);
        hardCurrency = new(match.hardCurrencyAmount);
        currencyExchange = new(match.currencyExchangeContext.softPrices);
        playerTurnToShow = new(controllingParticipant.isPlayerTurn);
        cueChargeUpToShow = new(controllingParticipant.isPlayerTurn && state.isCueAutoRefilled);
        cueOutOfChargeToShow = new(!cueCharge.hasCharge);
        tutorialsToShow = new(match is ClubMatchContext { isFirstMatch: true });

        var preferences = context.externalControlPreferences;
        aimWheelAvailability.Set(preferences.aimWheelAvailable);
        leftHanded.Set(preferences.leftHanded);
        tableControlSensitivity.SetTableControlSensitivity(preferences.tableControlSensitivityKey);
        tableControlSensitivity.SetAvailableTableControlSensitivityKeys(preferences.availableTableControlSensitivityKeys);
    }

    public Components.ControllingParticipant.Component controllingParticipant { get; }

    /// <summary>By seat.</summary>
    public IReadOnlyList<Participant> participants { get; }
    public Participant localPlayer => participants[controllingParticipant.localPlayerIndex];
    public Participant opponent => participants[controllingParticipant.opponentPlayerIndex];
    public Participant shooter => participants[controllingParticipant.controllingIndex];

    /// <summary>The shooter's clock runs.</summary>
    public bool isAiming => controlState.state is State.CallingPocket or State.Controlling;

    public Components.CueCharge.Component cueCharge { get; }
    public Components.SoftCurrency.Component softCurrency { get; }
    public Components.HardCurrency.Component hardCurrency { get; }
    public Components.CurrencyExchange.Component currencyExchange { get; }
    public Components.TriangleCollided.Component triangleCollided { get; } = new(false);
    public Components.Forfeit.Component forfeit { get; } = new();
    public Components.ReactionsLocker.Component opponentReactionsLocker { get; } = new();

    public Components.FallReasonToShow.Component fallReasonToShow { get; } = new();
    public Components.BallsTargetsToShow.Component ballTargetsToShow { get; } = new();
    public Components.PlayerTurnToShow.Component playerTurnToShow { get; }
    public Components.WinnerToShow.Component winnerToShow { get; } = new();
    public Components.StreakToShow.Component streakToShow { get; } = new();
    public Components.CueChargeUpToShow.Component cueChargeUpToShow { get; }
    public Components.CueOutOfChargeToShow.Component cueOutOfChargeToShow { get; }
    public Components.BallDragHighlightingToShow.Component ballDragHighlightingToShow { get; } = new(true);
    public Components.TutorialsToShow.Component tutorialsToShow { get; }
}

/// <summary>The components that a live match has once for each seat.</summary>
public sealed class Participant(BaseMatchContext match, int index)
{
    public int index { get; } = index;
    public Components.Cue.Component cue { get; } = new(match.cueViewContexts[index]);
    public Components.Nickname.Component nickname { get; } = new(match.nicknameContexts[index]);
    public Components.Reactions.Component reactions { get; } = new(match.reactionsContexts[index]);
    public Components.Clubs.Component clubs { get; } = new(match.clubsContexts[index]);
    public Components.AccountProgress.Component accountProgress { get; } = new(match.accountProgressContexts[index]);
    public Components.Avatar.Component avatar { get; } = new(match.avatarViews[index]);
    public Components.League.Component league { get; } = new(match.leagueContexts[index]);
    public Components.Assistant.Component assistant { get; } = new(match.assistantContexts[index]);
    public Components.CoreParametersBooster.Component booster { get; } = new(match.coreParametersBoosterContexts[index]);
    public Components.ReactionToShow.Component reactionToShow { get; } = new();

    public Components.PlayerBallsTarget.Component ballsTarget { get; }
        = new(match.isReconnecting ? match.initialMatchState.playersBallsTargets[index] : PlayerBallsTargets.None);
}
