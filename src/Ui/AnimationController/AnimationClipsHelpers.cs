/*
 * Runs one clip from start to end as a process that checks the controller's time at each step.
 */
using System.Collections;
using Common.CancellationToken;
using Orvex;
using QuarnMobile.Ui.AnimationController;

namespace Client.AnimationsHelpers;

public static class AnimationClipsHelpers
{
    /// <summary>Ends on the clip's last frame, whether it ran out or was cancelled.</summary>
    public static IEnumerator PlayAnimationClip(this SimpleAnimationController simpleAnimationController, Clip clip, ICancellationToken cancellationToken)
    {
        simpleAnimationController.SetAnimationClip(clip);
        // Also stops a running play, since Play on a playing controller throws.
        simpleAnimationController.SetNormalizedTimeWithStop(0);
        simpleAnimationController.Play(1);
        while (simpleAnimationController.normalizedTime < 1 && !cancellationToken.IsCancellationRequested())
            yield return null;
        // After a cancel this jumps to the end without sending the events in between.
        simpleAnimationController.SetNormalizedTimeWithStop(1);
    }
}
