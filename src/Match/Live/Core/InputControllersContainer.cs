using Client.Core;
using Common.Core.Input;

namespace Common.Core.Pool8.Scenarios;

/// <summary>The local player's gestures and the server's commands act through the same inputs.</summary>
public sealed class InputControllersContainer : TableInputs
{
    public InputControllersContainer(ComponentsContainer components, IReadOnlyList<IInputControllerDecoratorFactory>? decoratorFactories)
        : base(components, decoratorFactories)
    {
        cueCharge = Decorate<ICueChargeInputController>(new CueChargeInputController(components.cueCharge, components.cueChargeUpToShow));
        softCurrency = new SoftCurrencyController(components.softCurrency);
        hardCurrency = new HardCurrencyController(components.hardCurrency);
        selectedCue = new SelectedCueController(components.cueDeck);
        boosters =
        [
            .. components.participants.Select(participant
                => Decorate<ICoreParametersBoosterController>(new CoreParametersBoosterController(participant.booster))),
        ];
        reactions =
        [
            .. components.participants.Select(participant => Decorate<IReactionsController>(participant == components.localPlayer
                ? new PlayerReactionsController(participant.reactionToShow, participant.reactions)
                : new OpponentReactionsController(participant.reactionToShow, participant.reactions, components.opponentReactionsLocker))),
        ];
        if (unusedFactory != null)
            throw new ArgumentOutOfRangeException(nameof(decoratorFactories), unusedFactory, null);
    }

    public ICueChargeInputController cueCharge { get; }
    public ISoftCurrencyController softCurrency { get; }
    public IHardCurrencyController hardCurrency { get; }
    public ISelectedCueController selectedCue { get; }

    // by seat
    public IReadOnlyList<ICoreParametersBoosterController> boosters { get; }
    public IReadOnlyList<IReactionsController> reactions { get; }
}
