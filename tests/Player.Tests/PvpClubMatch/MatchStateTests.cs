/*
 * Drives a match-state Component with results and new states that carry the time from which they
 * may be taken, then asks for them at chosen moments. What was queued comes out only through the
 * TryConsume methods, and a success returns true. The test framework builds a new instance for
 * each test, so each one starts with the component in state 1.
 */
using System.Reflection;
using Client.Player;
using Client.PvpClubMatch.MatchState;
using Common.Matchmaking.Protocols.GameState;
using QuarnMobile.Network.Application;

namespace Player.Tests.PvpClubMatch;

public class MatchStateTests
{
    /// <summary>
    /// A fixed moment instead of the clock; the tests shift it by seconds.
    /// </summary>
    private static readonly DateTime _now = new(2026, 1, 1);

    private readonly Component _states = new(
        new PlayerContext(null!, DispatchProxy.Create<IRpcConnection, Silence>(), null!), new() { newMatchState = State(1) });

    [Fact]
    public void NothingIsTakenBeforeItsTimeOrOutOfItsOrder()
    {
        _states.SetStateResult(_now.AddSeconds(10), new() { stateId = 1 });
        _states.SetNewState(_now.AddSeconds(10), State(2));
        // State 3 is due at 5 s but was queued after state 2, which is due at 10 s.
        _states.SetNewState(_now.AddSeconds(5), State(3));
        // At 7 s state 3's time has come, yet it waits behind state 2. Both calls must return
        // false for this to pass.
        Assert.False(_states.TryConsumeMatchStateResult(1, _now.AddSeconds(7), out _) || _states.TryConsumeNewMatchState(_now.AddSeconds(7), out _));

        Assert.True(_states.TryConsumeMatchStateResult(1, _now.AddSeconds(10), out _) && _states.TryConsumeNewMatchState(_now.AddSeconds(10), out _));
        Assert.Equal(2, _states.stateId);
    }

    [Fact]
    public void AResultOfAnEarlierStateDoesNotKeepTheMatchOpen()
    {
        _states.SetStateResult(_now.AddSeconds(5), new() { stateId = 1 });
        _states.SetNewState(_now, State(2));
        Assert.True(_states.TryConsumeNewMatchState(_now, out _));
        Assert.False(_states.hasReceivedMatchStateResults);

        // A late result of state 1 must not count either, once state 2 has been taken.
        _states.SetStateResult(_now, new() { stateId = 1 });
        Assert.False(_states.hasReceivedMatchStateResults);
    }

    private static NewMatchState State(int id) =>
        new() { id = id, cueParameters = null!, hash128 = "", physicsState = [], playersBallsTargets = [], spinPosition = new() };

    /// <summary>Takes every call and does nothing.</summary>
    public class Silence : DispatchProxy
    {
        /// <summary>
        /// A call that returns an interface gets another silent proxy, so that chained calls have
        /// something to go on with.
        /// </summary>
        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) =>
            targetMethod!.ReturnType.IsInterface ? Create(targetMethod.ReturnType, typeof(Silence)) : null;
    }
}
