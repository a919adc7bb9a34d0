using Common.Core.Input;

namespace Client.Core;

/// <summary>All ways to act on a table, for players and bots alike, wrapped as whoever entered the match asked for.</summary>
public class TableInputs
{
    private readonly IReadOnlyList<IInputControllerDecoratorFactory>? _factories;
    private readonly List<IInputControllerDecoratorFactory> _unusedFactories;

    /// <param name="components">What the inputs change.</param>
    /// <param name="decoratorFactories">A later one wraps an earlier one.</param>
    public TableInputs(TableComponents components, IReadOnlyList<IInputControllerDecoratorFactory>? decoratorFactories)
    {
        _factories = decoratorFactories;
        _unusedFactories = [.. decoratorFactories ?? []];
        cueAngle = Decorate<ICueAngleInputController>(
            new CueAngleController(components.cueAngle, components.cueAngle, components.autoChangeCueAngle));
        callPocket = Decorate<ICallPocketInputController>(
            new CallPocketController(components.controlState, components.calledPocket));
        spinPosition = Decorate<ISpinPositionInputController>(new SpinPositionInputController(components.spinPosition));
        cuePull = Decorate<ICuePullInputController>(new CuePullController(components.cuePull, components.cueDeck));
        pointerClick = Decorate<IPointerClickInputController>(new PointerClickController(components.clickRegistrator));
        hit = Decorate<IHitInputController>(new HitController(components.controlState, components.hit, components.cueBall,
            components.cuePull, components.cueAngle, components.spinPosition, components.cueDeck));
        ballDrag = Decorate<IBallDragInputController>(new BallDragInputController(components.balls, components.draggingBall));
    }

    public ICueAngleInputController cueAngle { get; }
    public ICallPocketInputController callPocket { get; }
    public ISpinPositionInputController spinPosition { get; }
    public ICuePullInputController cuePull { get; }
    public IPointerClickInputController pointerClick { get; }
    public IHitInputController hit { get; }
    public IBallDragInputController ballDrag { get; }

    /// <summary>One that no input so far was the kind for.</summary>
    protected IInputControllerDecoratorFactory? unusedFactory => _unusedFactories.FirstOrDefault();

    protected T Decorate<T>(T controller)
    {
        var decorated = _factories.Decorate(controller);
        _unusedFactories.RemoveAll(factory => factory is IInputControllerDecoratorFactory<T>);
        return decorated;
    }
}
