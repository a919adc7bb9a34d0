using Client.Ui.TutorialOverlay;
using Common.Ui.StencilHole;

namespace Journeys;

// following a tutorial
partial class Game
{
    /// <summary>Waits for the words, and clicks them away.</summary>
    public void ReadHint(string part)
    {
        AwaitText(part);
        Wait(.5);
        Picture($"hint {part} {engine.screenSize.X}");
        Click<TutorialOverlayMenu>(overlay => overlay.fullScreenClickRegistrator);
    }

    /// <summary>Clicks the middle of the newest hole, where the hand must be too.</summary>
    public void FollowHand()
    {
        var hand = Await<HelperHand>();
        Wait(.5);
        var place = Do(() => hand.rect.worldRect.center);
        if (Find<HoleShape>() is { } hole)
            Assert.InRange((place - Do(() => hole.rect.worldRect.center)).Length(), 0, 1);
        Click(place);
        Until(() => Find<HelperHand>() != hand, what: "the hand to move on");
    }

    /// <summary>Waits until exactly these steps of the tutorial have been reported.</summary>
    public void AwaitTutorialSteps(string name, params int[] steps) => Until(
        () => journey.server.Get<LocalServer.Features.Analytics>().Find("meta_tutorial_steps")
            .Where(step => (string?)step["tutorial_name"] == name).Select(step => (int)step["tutorial_step"]!).SequenceEqual(steps),
        what: $"the steps {string.Join(", ", steps)} of {name}");
}
