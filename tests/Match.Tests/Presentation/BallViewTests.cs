/*
 * Checks ball views, the hand that moves balls, and the object pool. Each test builds its own
 * TestStage or bare Engine, changes something, lets time pass with Step where the result needs
 * frames, and then reads transforms or active flags. Nothing is shared between tests. Child
 * objects are found by name, so renaming one in the view makes the lookup fail here.
 */
using System.Numerics;
using Common.Core.Helpers;
using Common.Core.Presentation;
using Common.Core.Visualizers;
using Orvex;

namespace Common.Core.BilliardBall;

public class BallViewTests
{
    [Fact]
    public void IsDrawnAPixelLarger()
    {
        var test = new TestStage();
        var ball = test.AddBall(1, 0.3f, 0.2f);
        test.Step();

        // One pixel is the 3.5 m wide view divided by 320 pixels, about 0.011 m, and it is added
        // once to the whole diameter.
        Assert.Equal(2 * BilliardHelpers.BallRadius + 3.5f / 320, ball.viewTransform.localScale.X, 1e-6f);
    }

    [Fact]
    public void ThawsWithABurstUnlessItHappensAtOnce()
    {
        var test = new TestStage();
        var ball = test.AddBall(1, 0, 0);
        var ice = new Sprite(Vector2.One, (_, _, _) => { });
        var target = ball.viewTransform.Find("Target")!;
        var overlay = target.Find("Frozen overlay")!.sceneObject;
        var thaw = target.Find("Thaw")!.sceneObject.GetComponent<ParticleSystem>()!;

        // The immediate case runs first: no frame passes between the rounds, so a burst begun by
        // the other case could still be playing.
        foreach (var immediately in new[] { true, false })
        {
            ball.frozenBallOverlay.SetFrozenOverlay(ice, true);
            Assert.True(overlay.activeSelf);
            ball.frozenBallOverlay.SetFrozenOverlay(null, immediately);
            Assert.False(overlay.activeSelf);
            Assert.Equal(!immediately, thaw.isPlaying);
        }
    }

    [Fact]
    public void WhatHangsOnABallStaysUpright()
    {
        var test = new TestStage();
        var ball = test.AddBall(1, 0, 0);
        ball.viewTransform.rotation = Rotation.Euler(40, 100, 10);
        test.Step();

        // A quaternion and its negative are the same turn, so an absolute W of 1 means no rotation
        // at all.
        Assert.Equal(1, MathF.Abs(ball.viewTransform.Find("Target")!.rotation.W), 1e-5f);
    }

    [Fact]
    public void HandCarriesABallInAndLeaves()
    {
        var test = new TestStage();
        var hand = test.stage.table.ballMovingHand;
        hand.sceneObject.SetActive(true);
        hand.PrepareHandPositionOutOfScreenOnRightSide(0.2f);
        // 1.75 is half of the 3.5 m wide view, so beyond it the hand is off the screen.
        Assert.True(hand.transform.position.X > 1.75f);

        var arrival = hand.MoveHandToPosition(new Vector2(0.1f, 0.2f));
        Assert.False(arrival.isFinished);
        test.Step(0.6f);
        Assert.True(arrival.isFinished);
        Assert.Equal(0.1f, hand.transform.position.X, 0.001f);
        // The hand is already there, so the move is finished without a single step.
        Assert.True(hand.MoveHandToPosition(new Vector2(0.1f, 0.2f)).isFinished);

        var exit = hand.MoveHandOutOfScreenLeft();
        test.Step(0.5f);
        Assert.True(exit.isFinished);
        Assert.True(hand.transform.position.X < -1.75f);
        Assert.Empty(test.faults);
    }

    [Fact]
    public void PoolLendsWhatCameBackLast()
    {
        _ = new Engine();
        Nodes.Original(() => new Node("part"), out SceneSprite template);
        var pool = new Pool<SceneSprite>(template, new SceneObject("root").transform, 1);

        var (first, second) = (pool.GetObject(), pool.GetObject());
        // Objects are lent inactive; the borrower switches them on, and returning them switches
        // them off again.
        Assert.False(second.sceneObject.activeSelf);
        second.sceneObject.SetActive(true);
        pool.ReturnObject(first);
        pool.ReturnObject(second);

        Assert.False(second.sceneObject.activeSelf);
        Assert.Same(second, pool.GetObject());
        Assert.Same(first, pool.GetObject());
    }
}
