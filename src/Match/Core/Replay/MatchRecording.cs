using Common.Core.Input;
using Orvex;
using ICueChargeInputController = Common.Rnd.Core.Input.ICueChargeInputController;
using Repository = Common.Core.Replay.HistoryActions.Repository;

namespace Common.Core.Replay;

using InputControllerDecorators;
using CueChargeInputController = Rnd.Core.Replay.InputControllerDecorators.CueChargeInputController;

/// <summary>
/// Records one match: hand it the factories and the timer, and take the actions out of the repository as they come.
/// </summary>
public sealed class MatchRecording
{
    public MatchRecording(Engine engine)
    {
        timer = new Timer.Timer(engine.frame);
        inputControllerDecoratorFactories =
        [
            Record((IAttemptActivationInputController input) => new AttemptActivationInputController(input, timer, repository, timer)),
            Record((IBallDragInputController input) => new BallDragInputController(input, repository, timer)),
            Record((ICallPocketInputController input) => new CallPocketInputController(input, repository, timer)),
            Record((ICueAngleInputController input) => new CueAngleInputController(input, repository, timer)),
            Record((ICueChargeInputController input) => new CueChargeInputController(input, repository, timer)),
            Record((ICuePullInputController input) => new CuePullInputController(input, repository, timer)),
            Record((IHitInputController input) => new HitInputController(input, repository, timer)),
            Record((IPointerClickInputController input) => new PointerClickInputController(input, repository, timer)),
            Record((IPrepareMatchInputController input) => new PrepareMatchInputController(input, engine.device, repository, timer)),
            Record((ISpinPositionInputController input) => new SpinPositionInputController(input, repository, timer)),
        ];
    }

    public IReadOnlyList<IInputControllerDecoratorFactory> inputControllerDecoratorFactories { get; }
    public Repository.Component repository { get; } = new();
    public Timer.Timer timer { get; }

    private static InputControllerDecoratorFactory<T> Record<T>(Func<T, T> decorate) => new(decorate);
}
