/*
 * Checks the queue of player event actions and the helpers that feed it: a slot that keeps at most
 * one action waiting, a keyed collection that can withdraw actions, and the mode that limits
 * offers after a match. Slots and keyed actions share the queue under test, and consuming from it
 * is what frees a slot.
 */
using Client.PlayerEventActions;
using Client.PlayerEventActions.LobbyActionsMode;
using Queue = Client.PlayerEventActions.Repository.Component;

namespace Models.Tests.EventActions;

public class EventActionsTests
{
    private readonly Queue _queue = new();

    [Fact]
    public void ActionsOfAKindLeaveInTheOrderInWhichTheyCame()
    {
        var consumed = new List<IAction>();
        _queue.onActionConsumed += consumed.Add;
        // The three offers are equal as records, so the test depends on identity: removing
        // `withdrawn` must not take out `first`, which `Assert.Same` would reveal.
        Offer first = new("same"), second = new("same"), withdrawn = new("same");
        foreach (var action in new IAction[] { first, new Prompt(), second, withdrawn })
            _queue.AddAction(action);
        _queue.RemoveAction(withdrawn);

        Assert.Same(first, _queue.ConsumeAction<Offer>());
        Assert.Same(second, _queue.ConsumeAction<Offer>());
        Assert.Equal("ActionsRepository: action not found", Assert.Throws<Exception>(_queue.ConsumeAction<Offer>).Message);
        // Neither the removal nor the failed attempt raises `onActionConsumed`.
        Assert.Equal(2, consumed.Count);
        // The prompt still waits, because consuming by type passes over other kinds.
        Assert.True(_queue.HasAction<IAction>());
    }

    [Fact]
    public void ASlotKeepsOneActionWaitingForAsLongAsItIsDue()
    {
        var slot = new ActionSlot(_queue);
        slot.Follow(true, new Offer("first"));
        // Ignored, because "first" still occupies the slot.
        slot.Follow(true, new Offer("second"));
        Assert.Equal(["first"], ConsumeAll());

        slot.Follow(true, new Offer("third"));
        // Unlike `Follow`, this ousts the action that is waiting.
        slot.Replace(new Offer("fourth"));
        Assert.Equal(["fourth"], ConsumeAll());

        slot.Follow(true, new Offer("fifth"));
        // No longer being due withdraws "fifth", and "sixth" is not queued.
        slot.Follow(false, new Offer("sixth"));
        Assert.Empty(ConsumeAll());
    }

    [Fact]
    public void WhatIsConsumedAtOnceLeavesItsSlotFree()
    {
        var slot = new ActionSlot(_queue);
        _queue.EnableImmediateConsume();
        // Consumed while being added, so the slot must not count it as waiting, or "seen" would be
        // turned away.
        slot.Add(new Offer("unseen"));
        _queue.DisableImmediateConsume();
        slot.Add(new Offer("seen"));

        Assert.Equal(["seen"], ConsumeAll());
    }

    [Fact]
    public void TakingBackByKeyFindsTheOldestThatStillWaits()
    {
        var offers = new KeyedActions<string>(_queue, ["a", "b", "a", "c", "a"], key => new Offer(key));
        // Takes the first "a". `TakeBack` must then pass over it and withdraw the second, leaving
        // the last one behind "c". An unknown key changes nothing.
        _queue.ConsumeAction<Offer>();
        offers.TakeBack("a");
        offers.TakeBack("unknown");

        Assert.Equal(["b", "c", "a"], ConsumeAll());
    }

    [Fact]
    public void EachShownResultAllowsAsManyOffersAsTheLimitSays()
    {
        var results = new Client.Reminder.MatchResultObserver.Component();
        var actions = new Component(results, afterClubMatchActionsLimit: 2);
        Assert.Equal(ActionsMode.Login, actions.mode);

        foreach (var handler in new[] { results.GetClubMatchResultHandler(), results.GetMatchmakingResultHandler() })
        {
            // A new result starts the count afresh: the first usage keeps the mode and the second
            // reaches the limit of 2. The second handler repeats this from `Reactive`.
            handler.Handle(isWin: false);
            actions.AddAfterClubMatchUsage();
            Assert.Equal(ActionsMode.AfterClubMatch, actions.mode);
            actions.AddAfterClubMatchUsage();
            Assert.Equal(ActionsMode.Reactive, actions.mode);
        }
    }

    /// <summary>
    /// Empties the queue of offers, so each stage of a test starts without leftovers.
    /// </summary>
    private List<string> ConsumeAll()
    {
        var keys = new List<string>();
        while (_queue.HasAction<Offer>())
            keys.Add(_queue.ConsumeAction<Offer>().key);
        return keys;
    }

    private sealed record Offer(string key) : IAction;

    private sealed class Prompt : IAction;
}
