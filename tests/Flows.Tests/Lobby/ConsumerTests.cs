/*
 * Drives the lobby's Consumer against a real action queue, match result observer and mode
 * component, with this class supplying the routes from action type to flow. A flow started by Show
 * only writes the action's type name to _shown, so a test compares one string with the expected
 * order. ShowAfterMatch first reports a won club match, which opens the turn for an offer. Queue
 * and mode keep their state between calls within a test, so the order of those calls matters.
 */
using System.Collections;
using Client.PlayerEventActions;
using Client.PlayerEventActions.LobbyActionsMode;
using Client.Scenarios.LobbyScenario.Actions;
using Client.ViewConfigs.ActionsPriority;
using QuarnMobile.Processes;
using Queue = Client.PlayerEventActions.Repository.Component;
using Results = Client.Reminder.MatchResultObserver.Component;

namespace Flows.Tests.Lobby;

public class ConsumerTests : IActionRoutes
{
    private readonly Queue _queue = new();
    private readonly Results _results = new();
    private readonly List<string> _shown = [];
    private readonly Component _mode;
    private readonly Consumer _consumer;

    /// <summary>
    /// The queue and the mode are each passed twice because they fill two of the consumer's roles.
    /// The fixed seed makes the random pick repeatable.
    /// </summary>
    public ConsumerTests()
    {
        var config = new SkipableActionsPriorityConfig();
        _mode = new(_results, config.afterClubMatchActionsLimit);
        _consumer = new(_queue, _queue, _mode, _mode, this, config, new Random(1));
    }

    ActionRoute[] IActionRoutes.reactive => [Route<Error>(), Route<Purchase>()];
    ActionRoute[] IActionRoutes.competing => [Route<Wheel>(), Route<CheckIn>()];

    /// <summary>
    /// The EndingSeason flow gives its turn back before noting itself, which lets another offer
    /// follow the same match.
    /// </summary>
    Dictionary<AfterClubMatchActionType, ActionRoute> IActionRoutes.afterClubMatch => new()
    {
        [AfterClubMatchActionType.HardOffer] = Route<GemOffer>(),
        [AfterClubMatchActionType.StarterPackOffer] = Route<StarterPack>(),
        [AfterClubMatchActionType.BankruptcyOffer] = Route<Bankruptcy>(),
        [AfterClubMatchActionType.SeasonProgressFirstWatch] = ActionRoute.On<EndingSeason>(action =>
        {
            _mode.SkipAfterClubMatchUsage();
            return Note(action);
        }),
        [AfterClubMatchActionType.TimeOffer] = Route<Weekend>(),
    };

    /// <summary>
    /// StarterPack stays hidden because no match was reported. Only one of Wheel and CheckIn is
    /// shown, yet both leave the queue, and a Wheel queued later does not appear beside the second
    /// Purchase.
    /// </summary>
    [Fact]
    public void ALoginShowsAllThatIsUrgentAndThenOneOfTheDailyThings()
    {
        var shown = Show(new Wheel(), new StarterPack(), new Purchase(), new CheckIn(), new Error());

        Assert.Matches("^Error Purchase (Wheel|CheckIn)$", shown);
        Assert.False(_queue.HasAction<Wheel>() || _queue.HasAction<CheckIn>());
        Assert.Equal(ActionsMode.Reactive, _mode.mode);
        Assert.Equal("Purchase", Show(new Wheel(), new Purchase()));
    }

    /// <summary>
    /// Queue order does not decide: Bankruptcy was added second but comes first. StarterPack waits
    /// in the queue for the second win, and the third win shows nothing.
    /// </summary>
    [Fact]
    public void EachMatchIsFollowedByOneOfferInTheConfiguredOrder()
    {
        Assert.Equal("Bankruptcy", ShowAfterMatch(new StarterPack(), new Bankruptcy(), new GemOffer()));
        Assert.Equal("StarterPack", ShowAfterMatch());
        Assert.Equal("", ShowAfterMatch());
        Assert.Equal(ActionsMode.Reactive, _mode.mode);
    }

    /// <summary>
    /// EndingSeason returns its turn, so Weekend follows without another win. Weekend was queued
    /// twice but is shown once.
    /// </summary>
    [Fact]
    public void WhatLosesItsCauseWhileItIsShownLeavesTheTurnToTheNextOffer()
    {
        Assert.Equal("EndingSeason Weekend", ShowAfterMatch(new Weekend(), new EndingSeason(), new Weekend()));
        Assert.Equal(ActionsMode.Reactive, _mode.mode);
    }

    /// <summary>
    /// Purchase uses up the turn of the first win, so StarterPack needs a second one.
    /// </summary>
    [Fact]
    public void SomethingUrgentAfterAMatchTakesTheOffersTurn()
    {
        Assert.Equal("Purchase", ShowAfterMatch(new StarterPack(), new Purchase()));
        Assert.Equal("StarterPack", ShowAfterMatch());
        Assert.Equal("Error", ShowAfterMatch(new Error()));
    }

    /// <summary>
    /// A single TakeNext must already return the purchase; no pass may be lost on looking for an
    /// offer.
    /// </summary>
    [Fact]
    public void WithoutAnOfferAfterAMatchTheRestComesAtOnce()
    {
        _results.GetClubMatchResultHandler().Handle(isWin: true);
        _queue.AddAction(new Purchase());
        Assert.NotNull(_consumer.TakeNext());
    }

    private string ShowAfterMatch(params IAction[] actions)
    {
        _results.GetClubMatchResultHandler().Handle(isWin: true);
        return Show(actions);
    }

    /// <summary>What the lobby shows in its next few passes.</summary>
    private string Show(params IAction[] actions)
    {
        // Only the log is cleared; actions left over from an earlier call can still be shown by
        // this one.
        _shown.Clear();
        Array.ForEach(actions, _queue.AddAction);
        var processor = new ParallelProcessor(new ProcessorDriver(), null);
        for (var pass = 0; pass < 10; pass++)
            if (_consumer.TakeNext() is { } flow)
                processor.StartProcess(() => flow);
        return string.Join(' ', _shown);
    }

    private ActionRoute Route<T>() where T : IAction => ActionRoute.On<T>(action => Note(action));

    /// <summary>
    /// As an iterator it records nothing until the processor steps it, so a name in the log proves
    /// that the flow was really started.
    /// </summary>
    private IEnumerator Note(IAction action)
    {
        _shown.Add(action.GetType().Name);
        yield break;
    }

    private sealed class Error : IAction;

    private sealed class Purchase : IAction;

    private sealed class Wheel : IAction;

    private sealed class CheckIn : IAction;

    private sealed class StarterPack : IAction;

    private sealed class Bankruptcy : IAction;

    private sealed class EndingSeason : IAction;

    private sealed class Weekend : IAction;

    private sealed class GemOffer : IAction;
}
