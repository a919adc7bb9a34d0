using System.Collections;
using Client.StaticContainers;
using Common.CancellationToken;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.AnimationController;

namespace Client.Ui;

/// <summary>Makes a play of the controller beside it something to wait for, and refuses a second one meanwhile.</summary>
public sealed class SafeAnimationController : KelvoBehavior
{
    private AsyncOperation? _operation;

    public float normalizedTime => controller.normalizedTime;
    public bool isPlaying => controller.isPlaying;

    /// <summary>The clip to begin with; tracks and events can be added to it.</summary>
    public Clip clip => controller.clip;

    private SimpleAnimationController controller => GetOrAdd<SimpleAnimationController>();

    /// <summary>For templates: gives it another clip; the first is the one to begin with.</summary>
    public Clip Clip(float length, string name = "") => controller.Clip(length, name);

    public void SetAnimationClip(Clip clip)
    {
        if (_operation != null)
            throw new Exception("Cannot change play while playing animation");
        controller.SetAnimationClip(clip);
    }

    public IAsyncOperation Play(Clip clip, float speed = 1) => Play(clip, null, speed);

    public IAsyncOperation Play(float speed = 1) => Play(finishToken: null, speed);

    public IAsyncOperation Play(Clip clip, ICancellationToken? finishToken, float speed = 1)
    {
        SetAnimationClip(clip);
        return Play(finishToken, speed);
    }

    /// <param name="finishToken">Makes the clip jump to its end.</param>
    public IAsyncOperation Play(ICancellationToken? finishToken, float speed = 1)
    {
        if (_operation != null)
            throw new Exception("Animation is already playing");
        var operation = _operation = new AsyncOperation();
        StartProcedure(PlayProcess(operation, finishToken, speed));
        return operation;
    }

    public void ForceFinish() => controller.ForceFinish();

    public void Stop() => controller.Stop();

    public void SetNormalizedTimeWithStop(float normalizedTime) => controller.SetNormalizedTimeWithStop(normalizedTime);

    protected override void OnDisabled()
    {
        if (_operation is not { } operation)
            return;
        _operation = null;
        var exception = new Exception(" SafeAnimationController disabled while playing animation");
        operation.SetException(exception);
        if (!ApplicationStaticContainer.isQuitingProcess && !ApplicationStaticContainer.isRestartingProcess)
            throw exception;
    }

    private IEnumerator PlayProcess(AsyncOperation operation, ICancellationToken? finishToken, float speed)
    {
        controller.Play(speed);
        while (normalizedTime < 1 && finishToken?.IsCancellationRequested() != true)
            yield return null;
        if (finishToken != null && isPlaying)
            ForceFinish();
        _operation = null;
        operation.SetFinished();
    }
}
