/*
 * Adds the activation, preparation and cue charge inputs to those of the base table, each passed
 * through Decorate with the decorator factories given to the base. Once they are built, the
 * constructor throws if a factory is left unused, so a wrong one fails at creation.
 */
using Common.Core.Input;
using CueChargeController = Common.Rnd.Core.Components.CueCharge.IController;
using CueChargeInputController = Common.Rnd.Core.Input.CueChargeInputController;
using ICueChargeInputController = Common.Rnd.Core.Input.ICueChargeInputController;
using ILiveCueChargeInputController = Common.Core.Input.ICueChargeInputController;

namespace Client.Core;

/// <summary>The inputs of a table on this device, with those that only its replay needs.</summary>
internal sealed class BilliardInputs : TableInputs
{
    /// <param name="cueCharges">By participant; none for a table without participants.</param>
    public BilliardInputs(TableComponents components, CueChargeController[]? cueCharges,
        IReadOnlyList<IInputControllerDecoratorFactory>? decoratorFactories) : base(components, decoratorFactories)
    {
        attemptActivation = Decorate<IAttemptActivationInputController>(new AttemptActivationInputController());
        prepareMatch = Decorate<IPrepareMatchInputController>(new PrepareMatchInputController());
        // Without participants cueCharge stays null, which its readers have to expect.
        if (cueCharges != null)
            cueCharge = Decorate<ICueChargeInputController>(new CueChargeInputController(cueCharges));

        // This interface shares its short name with the one decorated above but comes from another
        // namespace. It is tested first because the general check below would also catch it, with
        // a less telling message.
        if (unusedFactory is IInputControllerDecoratorFactory<ILiveCueChargeInputController>)
            throw new InvalidOperationException("Wrong cue charge input controller");
        if (unusedFactory != null)
            throw new ArgumentOutOfRangeException(nameof(decoratorFactories), unusedFactory, null);
    }

    public IAttemptActivationInputController attemptActivation { get; }
    public IPrepareMatchInputController prepareMatch { get; }
    public ICueChargeInputController? cueCharge { get; }
}
