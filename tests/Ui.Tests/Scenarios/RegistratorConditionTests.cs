/*
 * Checks which of two actions an executor picks when a swipe and a click are waiting on the same
 * latch. Latch plays both input sources, and a single MoveNext on the process is enough to run the
 * action and reset the input.
 */
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using Common.Ui.Buttons;
using QuarnMobile.MathHelpers;

namespace Ui.Tests.Scenarios;

public class RegistratorConditionTests
{
    [Theory]
    [InlineData(1, 0, "right")]
    [InlineData(1, 1, "right")]
    [InlineData(0, 1, "click")]
    [InlineData(-1, 0, "click")]
    public void ASwipeMatchesItsDirectionAndAClickItsLatch(int x, int y, string expected)
    {
        var latch = new Latch();
        var log = new List<string>();
        var executor = new Builder()
            .AddAction(latch, new Vector2Int(1, 0), () => log.Add("right"))
            .AddAction(latch, () => log.Add("click"))
            .Build();
        latch.swipeVector = new Vector2Int(x, y);
        // The click is set in each case, so a swipe to the right meets both conditions; the swipe
        // action, added first, is then the only one to run.
        latch.isClicked = true;
        executor.ExecuteProcess().MoveNext();
        Assert.Equal([expected], log);
        // Both inputs are cleared, whichever action ran.
        Assert.Equal((false, default), (latch.isClicked, latch.swipeVector));
    }

    private sealed class Latch : IClickRegistrator, IUiInputSwipeRegistrator
    {
        public bool isClicked { get; set; }
        public Vector2Int swipeVector { get; set; }

        public void ResetClicked() => isClicked = false;

        public void ResetSwipe() => swipeVector = default;
    }
}
