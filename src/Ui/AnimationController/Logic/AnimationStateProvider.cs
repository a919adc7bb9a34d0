/*
 * Finds the player's state for a clip, or its first state, and throws when there is none, so
 * callers never get null.
 */
using Orvex;

namespace QuarnMobile.Ui.AnimationController.Logic;

public sealed class AnimationStateProvider(ClipPlayer animation)
{
    public ClipState First() => First(static _ => true);

    public ClipState First(Clip clip) => First(state => state.clip == clip);

    private ClipState First(Func<ClipState, bool> condition)
        => animation.states.FirstOrDefault(condition) ?? throw new Exception("Animation Clip doesn't exist in animator");
}
