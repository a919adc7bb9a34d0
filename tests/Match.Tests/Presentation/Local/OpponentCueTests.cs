/*
 * Follows the panel with the opponent's cue by its animation, where normalizedTime is 0 when it is
 * away and 1 when it is fully in. Player 1 begins, so the panel comes by itself; a new cue deck
 * must then send it out and bring it back.
 */
using Client.Core;
using Client.Core.Turn;
using Common.Core.Configuration;
using Common.DataTypes;
using Core.Pool8.Ui;
using Match.Tests.EightBall;
using QuarnMobile.Ui.AnimationController;

namespace Match.Tests.Presentation.Local;

public class OpponentCueTests
{
    [Fact]
    public void AnotherCueComesOnlyAfterTheFirstHasGone()
    {
        using var test = new TestMatch(change: parameters => parameters with { firstTurnPlayerIndex = 1 });
        var showing = test.engine.scenes.Get(BilliardScene.Name)!.Find<OpponentCueInfoHudAdapter>()!.GetComponent<PingPongAnimationController>()!;
        Assert.Equal(0, showing.normalizedTime);
        test.StepUntil(() => showing.normalizedTime == 1);
        Assert.Equal(Pool8States.Control, test.match.state);

        test.table.cueDeckController.ChangeCueDeck(
            CoreConfigurationStaticContainer.instance.cuesConfig.CreateDeckContext("EmberCue", 0, new CueLevelSpecification()));
        // The panel still stands at 1, so waiting for 1 alone would end at once; reaching 0 first
        // proves that it left.
        test.StepUntil(() => showing.normalizedTime == 0, 1);
        test.StepUntil(() => showing.normalizedTime == 1, 1);
    }
}
