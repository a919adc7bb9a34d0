using Client.PvpClubMatch.CommandsStream.InputSimulators;
using Common.DataTypes.CommandInputIndex;
using Quelnum;

namespace Player.Tests.PvpClubMatch;

public class InputEvaluaterTests
{
    private static readonly DateTime _start = new(2026, 1, 1);

    private readonly InputEvaluater<CueRotate> _timeline = new(_start, stateId: 1, initialInputIndex: 1);

    // the cue is turned by a degree a tick
    public InputEvaluaterTests() => Add(0);

    [Theory]
    [InlineData(-1, null)]
    [InlineData(0, 0f)]
    [InlineData(25, 25f)]
    [InlineData(150, 150f)]
    [InlineData(999, 200f)]
    public void KeysThatComeInAnyOrderAreJoinedAndTheLastHolds(int time, float? angle)
    {
        Add(200, 100);
        Assert.Equal(angle, AngleAt(time));
        Assert.False(_timeline.IsFinished(At(time)));
    }

    [Fact]
    public void WhatHasNotBeenPlayedIsStretchedToTheServersEnd()
    {
        Add(100, 200);
        End(400, finish: 500, now: 150);
        Add(300, 120);
        Assert.Equal([120, 150, 200, 300, 400], new[] { 120, 150, 220, 360, 500 }.Select(AngleAt));
        Assert.False(_timeline.IsFinished(At(499)));
        Assert.True(_timeline.IsFinished(At(500)));
    }

    [Fact]
    public void AGestureThatHasNotBegunIsCompressedAsAWhole()
    {
        Add(100, 200);
        End(300, finish: 240, now: -50);
        Assert.Equal([0, 100, 200, 300], new[] { 0, 80, 160, 240 }.Select(AngleAt));
    }

    [Fact]
    public void TheEndsIndexIsNotUsedBeforeTheEnd()
    {
        Add(100);
        End(200, finish: 200, now: 0);
        Assert.Equal([100, 100, 200], new[] { 50, 150, 200 }.Select(time => _timeline.Evaluate(At(time))!.Value.inputIndex.index));
    }

    [Theory]
    [InlineData(0, -50)]
    [InlineData(0, 0)]
    [InlineData(40, 40)]
    [InlineData(40, 300)]
    public void TheFinalKeyStandsAtTheServersTimeHoweverLittleIsLeft(int elapsed, int now)
    {
        End(elapsed, finish: 100, now);
        Assert.Equal(At(100), _timeline.GetFinalKeyFinishEvaluateTimestamp());
        Assert.Equal(elapsed, AngleAt(100));
    }

    [Fact]
    public void AGestureDuringWhichTheServersDateWasSetBackJumpsToItsEnd()
    {
        Add(100);
        End(200, finish: -300, now: -400);
        Assert.Equal([null, 200], new[] { -301, -300 }.Select(AngleAt));
    }

    [Fact]
    public void NoSampleDisplacesTheFinalKey()
    {
        Add(300);
        End(200, finish: 250, now: 0);
        Add(200, 400);
        Assert.Equal(At(250), _timeline.GetFinalKeyFinishEvaluateTimestamp());
        Assert.Equal(200, AngleAt(999));
    }

    private static DateTime At(int ticks) => _start.AddTicks(ticks);

    private static Sample<CueRotate> Key(int ticks)
        => new(new CueRotate(((quelnum)ticks).rawValue), new InputIndex { index = ticks }, new() { id = ticks });

    private void Add(params int[] keys) => Array.ForEach(keys, ticks => _timeline.AddKey(Key(ticks), new TimeSpan(ticks)));

    private void End(int ticks, int finish, int now) => _timeline.AddFinalKey(Key(ticks), new TimeSpan(ticks), At(finish), At(now));

    private float? AngleAt(int time) => _timeline.Evaluate(At(time)) is { } sample ? (float)quelnum.FromRaw(sample.evaluateContext.angle) : null;
}
