using System.Collections;

namespace Client.LobbyTopPanelsVisualization.MainPanel;

public sealed class BackButtonHandler : BaseButtonHandler
{
    private bool _isIgnored;

    public override void SetClicked()
    {
        if (!_isIgnored)
            base.SetClicked();
    }

    /// <summary>For a show that the player can't leave.</summary>
    public IEnumerator IgnoreDuring(IEnumerator show)
    {
        ResetClicked();
        _isIgnored = true;
        yield return show;
        _isIgnored = false;
    }
}

public sealed class PlayerProfileButtonHandler : BaseButtonHandler;

public sealed class MailButtonHandler : BaseButtonHandler;

/// <summary>For club points, gems, chips, cue points and energy.</summary>
public sealed class CounterButtonHandler : BaseButtonHandler;

public interface IPanelHandler
{
    /// <summary>The panel is on the screen with the declaration that this handler belongs to.</summary>
    bool isShown { get; }
}

public sealed class Handler : IPanelHandler
{
    public bool isShown { get; private set; }

    public void SetIsShown(bool value) => isShown = value;
}

/// <summary>A slot that is shown.</summary>
/// <param name="buttonHandler">Receives its clicks; without one its button is inactive.</param>
public record SlotContext(BaseButtonHandler? buttonHandler);

public sealed record CurrentMenuNameContext(string menuNameLocalizationKey) : SlotContext(buttonHandler: null);

public sealed record Context(Context.IState state)
{
    public interface IState;

    public sealed record NotAllowedState : IState;

    /// <summary>A slot without a context is hidden.</summary>
    public sealed record AllowedState(Handler panelHandler) : IState
    {
        public SlotContext? playerProfile { get; init; }
        public SlotContext? backButton { get; init; }
        public CurrentMenuNameContext? currentMenuName { get; init; }
        public SlotContext? rating { get; init; }
        public SlotContext? hardCurrency { get; init; }
        public SlotContext? softCurrency { get; init; }
        public SlotContext? cuesProgressionPoints { get; init; }
        public SlotContext? pveEnergy { get; init; }
        public SlotContext? mail { get; init; }
    }
}

/// <param name="panelHandler">For a flow that must know when its panel is on the screen.</param>
public sealed class ContextBuilder(Handler? panelHandler = null)
{
    private Context.AllowedState _state = new(panelHandler ?? new Handler());

    public ContextBuilder WithPlayerProfile(BaseButtonHandler profileButtonHandler) => With(_state with { playerProfile = new(profileButtonHandler) });

    public ContextBuilder WithBackButton(BaseButtonHandler buttonHandler) => With(_state with { backButton = new(buttonHandler) });

    public ContextBuilder WithCurrentMenuName(string menuNameLocalizationKey) => With(_state with { currentMenuName = new(menuNameLocalizationKey) });

    public ContextBuilder WithRating(BaseButtonHandler? buttonHandler) => With(_state with { rating = new(buttonHandler) });

    public ContextBuilder WithHardCurrency(BaseButtonHandler? buttonHandler) => With(_state with { hardCurrency = new(buttonHandler) });

    public ContextBuilder WithSoftCurrency(BaseButtonHandler? buttonHandler) => With(_state with { softCurrency = new(buttonHandler) });

    public ContextBuilder WithCuesProgressionPoints(BaseButtonHandler? buttonHandler) => With(_state with { cuesProgressionPoints = new(buttonHandler) });

    public ContextBuilder WithPveEnergy(BaseButtonHandler? buttonHandler) => With(_state with { pveEnergy = new(buttonHandler) });

    /// <summary>Without a handler there is no slot.</summary>
    public ContextBuilder WithMail(BaseButtonHandler? mailButtonHandler) => With(_state with { mail = mailButtonHandler == null ? null : new(mailButtonHandler) });

    /// <summary>Mail alone doesn't bring the panel.</summary>
    public Context Build()
        => new(_state with { mail = null } == new Context.AllowedState(_state.panelHandler) ? new Context.NotAllowedState() : _state);

    private ContextBuilder With(Context.AllowedState state)
    {
        _state = state;
        return this;
    }
}
