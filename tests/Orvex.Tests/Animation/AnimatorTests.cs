/*
 * Tests that an animator's Show flag plays a clip forwards and backwards, also when it is switched
 * in mid-course. Run steps the engine by .1 and the clip lasts 1 from value 0 to 1, so the value
 * tells how far the clip has come.
 */
namespace Orvex;

public class AnimatorTests
{
    [Fact]
    public void ShowingAndHidingRunTheClipBothWaysAndTurnBackHalfway()
    {
        var engine = new Engine();
        var value = 0f;
        var animator = new SceneObject("panel").AddComponent<Animator>()
            .AddShowing(new Clip("show", 1).Track(now => value = now, 0, 1, ease: Ease.Linear));
        engine.Step(.1f);
        Assert.Equal("Hidden", animator.state);
        animator.SetBool("Show", true);
        // Five of the six frames move the value to .5, and one goes into leaving Hidden.
        Run(engine, 6);
        Assert.Equal(.5f, value, .01f);
        animator.SetBool("Show", false);
        // The value has to go back from where it was, not jump to the clip's end first.
        Run(engine, 3);
        Assert.Equal(("Hiding", .4f), (animator.state, MathF.Round(value, 2)));
        animator.SetBool("Show", true);
        // Six frames would cover the way from .4 to 1; the rest show that it stays there.
        Run(engine, 12);
        Assert.Equal(("Shown", 1), (animator.state, value));
        animator.SetBool("Show", false);
        Run(engine, 14);
        Assert.Equal(("Hidden", 0), (animator.state, value));
    }

    private static void Run(Engine engine, int frames)
    {
        for (; frames > 0; frames--)
            engine.Step(.1f);
    }
}
