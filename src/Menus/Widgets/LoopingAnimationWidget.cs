using System.Collections;
using Orvex;
using QuarnMobile.Ui.AnimationController;

namespace Client.Ui;

/// <summary>Where a loop stands that several widgets show together.</summary>
public interface ISynchronizingLoopedAnimationContainer
{
    int iterationIndex { get; }
    float currentAnimationNormalizedTime { get; }

    /// <summary>Gives the loop its length. A clip moves the objects of one widget, so each widget shows its own of this name.</summary>
    Clip animationClip { get; }
}

/// <summary>Its owner leads the time from 0 to 1 over the length of the clip, and iterates at the end of each round.</summary>
public sealed class SynchronizingLoopedAnimationContainer(Clip animationClip) : ISynchronizingLoopedAnimationContainer
{
    public int iterationIndex { get; private set; }
    public float currentAnimationNormalizedTime { get; private set; }
    public Clip animationClip { get; } = animationClip;

    public void Iterate() => iterationIndex++;

    public void SetNormalizedTime(float normalizedTime) => currentAnimationNormalizedTime = normalizedTime;
}

/// <summary>Joins a shared loop at the start of its next round.</summary>
public sealed class LoopingAnimationWidget : KelvoBehavior
{
    private ISynchronizingLoopedAnimationContainer _synchronizingLoopedAnimationContainer;
    private Procedure? _process;

    private SimpleAnimationController controller => GetOrAdd<SimpleAnimationController>();

    /// <summary>For templates.</summary>
    public Clip Clip(float length, string name = "") => controller.Clip(length, name);

    public void Prepare(ISynchronizingLoopedAnimationContainer container)
    {
        _synchronizingLoopedAnimationContainer = container;
        controller.SetAnimationClip(GetOrAdd<ClipPlayer>().Find(container.animationClip.name)?.clip ?? container.animationClip);
    }

    public void StartAnimationIfStopped() => _process ??= StartProcedure(Follow(_synchronizingLoopedAnimationContainer.iterationIndex));

    public void ResetAndStopAnimation()
    {
        _process?.Stop();
        _process = null;
        controller.SetNormalizedTimeWithStop(0);
    }

    protected override void OnDisabled()
    {
        if (_process != null)
            ResetAndStopAnimation();
    }

    private IEnumerator Follow(int startIterationIndex)
    {
        while (true)
        {
            if (_synchronizingLoopedAnimationContainer.iterationIndex > startIterationIndex)
                controller.SetNormalizedTimeWithStop(_synchronizingLoopedAnimationContainer.currentAnimationNormalizedTime);
            yield return null;
        }
    }
}
