/*
 * Creates an input controller for each kind of action on a table and wraps it in the decorators
 * that fit. The constructor copies the factories into a list, and each Decorate call applies those
 * for its interface and strikes them off. Whatever is left at the end fits no input of this table
 * and makes the constructor throw, so a misplaced factory shows up at setup instead of being
 * ignored.
 */
using Common.Core.Input;
using CueChargeController = Common.Rnd.Core.Components.CueCharge.IController;
using CueChargeInputController = Common.Rnd.Core.Input.CueChargeInputController;
using ICueChargeInputController = Common.Rnd.Core.Input.ICueChargeInputController;
using ILiveCueChargeInputController = Common.Core.Input.ICueChargeInputController;

namespace Client.Core;

/// <summary>All ways to act on a table, for players and bots alike, wrapped as whoever entered the match asked for.</summary>
internal sealed class TableInputs
{
    /// <summary>
    /// Used up while the constructor runs, and empty once it has succeeded.
    /// </summary>
    private readonly List<IInputControllerDecoratorFactory> _unusedFactories;

    /// <param name="components">What the inputs change.</param>
    /// <param name="cueCharges">By participant; none for a table without participants.</param>
    /// <param name="decoratorFactories">A later one wraps an earlier one.</param>
    public TableInputs(TableComponents components, CueChargeController[]? cueCharges,
        IReadOnlyList<IInputControllerDecoratorFactory>? decoratorFactories)
    {
        // A copy, because Decorate removes entries and the caller's list has to stay whole.
        _unusedFactories = [.. decoratorFactories ?? []];
        // The interface is spelled out as the type argument because factories are matched by it;
        // inference would take the concrete class, and factories for the interface would be left
        // over.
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
        attemptActivation = Decorate<IAttemptActivationInputController>(new AttemptActivationInputController());
        prepareMatch = Decorate<IPrepareMatchInputController>(new PrepareMatchInputController());
        // Without participants the property stays null, and a factory meant for it remains in the
        // list and triggers the exception below.
        if (cueCharges != null)
            cueCharge = Decorate<ICueChargeInputController>(new CueChargeInputController(cueCharges));

        // Reports just the first leftover. Given one factory for hits and one for the live cue
        // charge interface, the hit call strikes off the first, and the second ends up here.
        if (_unusedFactories is [var factory, ..])
        {
            // Two interfaces are named ICueChargeInputController, and this table decorates the one
            // from Common.Rnd.Core.Input. A factory for its namesake in Common.Core.Input is easy
            // to pass by mistake, so it gets its own message.
            throw factory is IInputControllerDecoratorFactory<ILiveCueChargeInputController>
                ? new InvalidOperationException("Wrong cue charge input controller")
                : new ArgumentOutOfRangeException(nameof(decoratorFactories), factory, null);
        }
    }

    public ICueAngleInputController cueAngle { get; }
    public ICallPocketInputController callPocket { get; }
    public ISpinPositionInputController spinPosition { get; }
    public ICuePullInputController cuePull { get; }
    public IPointerClickInputController pointerClick { get; }
    public IHitInputController hit { get; }
    public IBallDragInputController ballDrag { get; }
    public IAttemptActivationInputController attemptActivation { get; }
    public IPrepareMatchInputController prepareMatch { get; }
    /// <summary>
    /// Null when the table was built without cue charges.
    /// </summary>
    public ICueChargeInputController? cueCharge { get; }

    private T Decorate<T>(T controller)
    {
        var decorated = _unusedFactories.Decorate(controller);
        // Must follow the decorating, which needs the entries. A factory that implements several
        // of these interfaces is gone after the first match, so the order of calls in the
        // constructor decides where it applies.
        _unusedFactories.RemoveAll(factory => factory is IInputControllerDecoratorFactory<T>);
        return decorated;
    }
}
