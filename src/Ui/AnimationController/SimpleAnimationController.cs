using Orvex;
using QuarnMobile.Ui.AnimationController.Logic;
using Implementation.Logic.StateMachine.Abstract;

namespace QuarnMobile.Ui.AnimationController;

/// <summary>
/// Plays a clip of the player beside it in unscaled time, from wherever it stands, forward or backward.
/// Can be told what to do before it has started, and goes on where it was after its object was off.
/// </summary>
public class SimpleAnimationController : KelvoBehavior
{
    private StateMachine? _stateMachine;
    private ActivityTrigger? _activityTrigger;

    public bool isPlaying => GetIsPlaying();

    /// <summary>From 0 at the clip's start to 1 at its end.</summary>
    public float normalizedTime => GetNormalizedTime();

    /// <summary>The clip to begin with; tracks and events can be added to it.</summary>
    public Clip clip => GetOrAdd<ClipPlayer>().clip ?? throw new Exception($"{name} has no clip yet");

    /// <summary>Gives it another clip; the first is the one to begin with.</summary>
    public Clip Clip(float length, string name = "") => GetOrAdd<ClipPlayer>().Add(name, length);

    /// <summary>At speed 1 the clip runs at its own pace, below 0 backward.</summary>
    public void Play(float speed) => GetStateMachine().GetCurrentStateAs<IPlayableState>().Play(speed);

    public void Stop() => GetStateMachine().GetCurrentStateAs<IStoppableState>().Stop();

    /// <summary>Jumps to the end of the play, and fires the events that lie before it.</summary>
    public void ForceFinish() => GetStateMachine().GetCurrentStateAs<IForceFinishableState>().ForceFinish();

    public void SetAnimationClip(Clip clip) => GetStateMachine().currentState.SetAnimationClip(clip);

    public void SetNormalizedTimeWithStop(float normalizedTime)
        => GetStateMachine().currentState.SetNormalizeTimeWithStop(normalizedTime);

    public bool GetIsPlaying() => GetStateMachine().currentState.isPlaying;

    public float GetNormalizedTime() => GetStateMachine().currentState.normalizedTime;

    public StateMachine GetStateMachine() => _stateMachine ?? CreateStateMachine();

    protected override void OnStarted() => GetStateMachine().GetCurrentStateAs<UninitializedState>().Initialize();

    protected override void OnEnabled() => _activityTrigger?.FireOnEnable();

    protected override void OnDisabled() => _activityTrigger?.FireOnDisable();

    protected override void OnUpdate() => GetStateMachine().currentState.Update();

    private StateMachine CreateStateMachine()
    {
        var animation = GetOrAdd<ClipPlayer>();
        _activityTrigger = new ActivityTrigger();
        var context = new StatesContext(animation, sceneObject, _activityTrigger, new AnimationStateProvider(animation));
        return _stateMachine = new StateMachine(new UninitializedState(context));
    }
}
