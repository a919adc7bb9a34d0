/*
 * Checks how reactions are sent, shown and muted in a running match. The first test clicks through
 * the deck and reads the bubble, the model of player 0 and what lies under the pointer; the second
 * skips the interface and calls the participants' controllers directly.
 */
using Client.Core;
using Common.Core.Pool8Match.Ui;
using Common.Ui.Buttons;
using Match.Tests.EightBall;
using Orvex;

namespace Match.Tests.Presentation.Local;

public class ReactionsTests
{
    private const float ShowingSeconds = 3;

    [Fact]
    public void AReactionFromTheDeckIsShownOnceAtATime()
    {
        using var test = new TestMatch();
        test.StepUntil(() => test.match.state == Pool8States.Control);
        var scene = test.engine.scenes.Get(BilliardScene.Name)!;
        var deck = scene.Find<ReactionsDeckWidget>()!;
        var bubble = scene.Find<ReactionShowerWidget>()!;
        var reaction = test.match.participants[0].reactionToShowModel;

        Click(deck);
        Click(deck.GetComponentsInChildren<PhraseReactionWidget>()[1]);
        Assert.Equal("Nice shot!", bubble.GetComponentInChildren<Text>()!.text);

        // another one is lost, even after the first has gone
        Click(deck);
        // Chosen while the first phrase is still showing. It is refused, not queued, so nothing is
        // left once the showing time is over.
        Click(deck.GetComponentsInChildren<PhraseReactionWidget>()[0]);
        Wait(ShowingSeconds);
        Assert.False(reaction.hasReaction);

        // which leaves the panel open, until a click beside it
        var middle = test.engine.screenSize / 2;
        // The open panel covers the middle of the window, so the object hit there tells whether it
        // is open: it belongs to the deck before the click and not after it.
        Assert.Same(deck, test.engine.pointer.HitTest(middle)!.GetComponentInParent<ReactionsDeckWidget>());
        Click(test.engine.pointer.HitTest(middle)!.GetComponent<UiInputClickRegistrator>()!);
        Assert.Null(test.engine.pointer.HitTest(middle)!.GetComponentInParent<ReactionsDeckWidget>());

        // The pause lets the panel open or close before the next click looks for its target.
        void Click(KelvoBehavior button)
        {
            test.Click(button);
            Wait(0.5f);
        }

        // Counts a step as 0.05 s, so 0.5 takes about ten steps and 3 about sixty.
        void Wait(float seconds)
        {
            for (var time = 0f; time < seconds; time += 0.05f)
                test.Step();
        }
    }

    [Fact]
    public void AMutedOpponentIsNotHeard()
    {
        using var test = new TestMatch();
        test.StepUntil(() => test.match.state == Pool8States.Control);
        var (player, opponent) = (test.match.participants[0], test.match.participants[1]);

        // The lock belongs to the listening player, yet it shows in the opponent's model, which
        // takes no reaction while the lock is on.
        player.reactionShowingLockerController.ChangeLocked(true);
        opponent.reactionToShowController.TrySetReaction("smile");
        Assert.False(opponent.reactionToShowModel.hasReaction);

        player.reactionShowingLockerController.ChangeLocked(false);
        opponent.reactionToShowController.TrySetReaction("smile");
        Assert.True(opponent.reactionToShowModel.isShowingInProgress);
    }
}
