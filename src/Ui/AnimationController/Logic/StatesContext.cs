using Orvex;

namespace QuarnMobile.Ui.AnimationController.Logic;

public sealed record StatesContext(
    ClipPlayer animation, SceneObject gameObject, ActivityTrigger activityTrigger, AnimationStateProvider animationStateProvider)
{
    /// <summary>Lets the player hold the pose of its clip, which moves on only as its time is set.</summary>
    public void Play()
    {
        animation.enabled = true;
        animation.Play();
    }

    public void Stop()
    {
        animation.Stop();
        animation.enabled = false;
    }

    /// <summary>Shows the clip as it stands, once.</summary>
    public void Pose()
    {
        animation.Play();
        animation.Sample();
        animation.Stop();
    }
}
