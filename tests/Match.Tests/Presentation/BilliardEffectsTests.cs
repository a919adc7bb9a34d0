/*
 * Checks that effects play for their stated length, follow a moving ball and are reused after
 * Clear. Two pools take part, one for effects and one for words, and together their length maps
 * must hold exactly the keys in EffectKeys. xUnit makes a new instance of the class for each test,
 * so the stage starts fresh every time.
 */
using System.Numerics;
using Common.Core.Presentation;

namespace Common.Core.Visualizers.Effects;

public class BilliardEffectsTests
{
    private readonly TestStage _test = new();

    private BilliardEffects effects => _test.stage.effects;

    [Fact]
    public void EveryKeyPlaysForItsLength()
    {
        var words = _test.stage.wordEffects;
        // Reflection picks up each public constant, so a key added without a length fails the
        // comparison below.
        var keys = typeof(EffectKeys).GetFields().Select(field => (string)field.GetValue(null)!).ToArray();
        Assert.Equal(keys.Order(), effects.effectLengthMap.Keys.Concat(words.effectLengthMap.Keys).Order());

        foreach (var pool in new[] { effects, words })
        {
            foreach (var (key, length) in pool.effectLengthMap)
            {
                pool.FireEffect(key, Vector3.Zero);
                // An effect of 2 s must still play at 1.9 s and be over by 2.3 s, before the next
                // key is fired into the same pool.
                _test.Step(length - 0.1f);
                Assert.True(pool.IsPlaying(), key);
                _test.Step(0.4f);
                Assert.False(pool.IsPlaying(), key);
            }
        }
        Assert.Empty(_test.faults);
        Assert.Throws<KeyNotFoundException>(() => effects.FireEffect("unknown", Vector3.Zero));
    }

    [Fact]
    public void FollowsABallUntilItIsGone()
    {
        var ball = _test.AddBall(1, 0.1f, 0).viewTransform;
        effects.FireEffect(EffectKeys.BlastHit, ball);
        // The ball moves after the effect was fired, so a position taken only once at the start
        // would fail.
        ball.position = new Vector3(0.5f, 0, 0.2f);
        _test.Step();
        var effect = Assert.Single(effects.GetComponentsInChildren<BilliardEffect>());
        Assert.Equal(ball.position, effect.transform.position);

        _test.stage.ballViewFactory.Destroy(ball);
        _test.Step();
        _test.Step();
        Assert.False(effects.IsPlaying());
    }

    [Fact]
    public void MoreThanPreparedAreMadeAndUsedAgain()
    {
        var before = CountInstances();
        for (var round = 0; round < 2; round++)
        {
            for (var i = 0; i < 3; i++)
                effects.FireEffect(EffectKeys.RightPocket, Vector3.Zero);
            effects.Clear();
            Assert.False(effects.IsPlaying());
        }

        // One instance is ready at first. Three at once need two more, and the second round needs
        // none. The count includes inactive instances.
        Assert.Equal(before + 2, CountInstances());
    }

    private int CountInstances() => effects.GetComponentsInChildren<BilliardEffect>(true).Length;
}
