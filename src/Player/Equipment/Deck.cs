/*
 * Holds the player's chosen cue, assistant and booster as keys. A controller call only sends the
 * choice to the server; the selection changes when the server calls the receiver method of the
 * same name. That method swaps the key first, then raises the unselected event with the old key
 * and the selected event with the new one. A cue is always expected, while the assistant and the
 * booster may be absent.
 */
using Common.GameplayProtocols.Player.Deck;

namespace Client.Player.Deck;

/// <summary>What the player takes into a match.</summary>
public interface IModel
{
    string? assistantKey { get; }
    string cueKey { get; }
    string? coreParametersBoosterKey { get; }

    /// <summary>
    /// The parameter hides the property of the same name, hence the explicit this.
    /// </summary>
    bool IsCueSelected(string cueKey) => cueKey == this.cueKey;
    /// <summary>
    /// Without the empty check, a null key would count as selected whenever no assistant is chosen.
    /// </summary>
    bool IsAssistantSelected(string? assistantKey) => !string.IsNullOrEmpty(assistantKey) && assistantKey == this.assistantKey;
    /// <summary>
    /// Unlike the assistant check, null matches here when no booster is chosen, so null can stand
    /// for the empty choice.
    /// </summary>
    bool IsBoosterSelected(string? boosterKey) => boosterKey == coreParametersBoosterKey;
}

public interface IController
{
    IAsyncOperation SelectCue(string cueKey);
    IAsyncOperation SelectAssistant(string assistantKey);
    IAsyncOperation SelectCoreParametersBooster(string coreParametersBoosterKey);
    IAsyncOperation UnselectCoreParametersBooster();
}

public interface IEvents
{
    event Action<string>? onCueSelected;
    event Action<string>? onAssistantSelected;
    event Action<string>? onCueUnselected;
    /// <summary>
    /// The key is null when no assistant was selected before.
    /// </summary>
    event Action<string?>? onAssistantUnselected;
    event Action<string>? onCoreParametersBoosterSelected;
    event Action<string?>? onCoreParametersBoosterUnselected;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<string>? onCueSelected;
    public event Action<string>? onAssistantSelected;
    public event Action<string>? onCueUnselected;
    public event Action<string?>? onAssistantUnselected;
    public event Action<string>? onCoreParametersBoosterSelected;
    public event Action<string?>? onCoreParametersBoosterUnselected;

    public string? assistantKey => state.assistantKey;
    public string cueKey => state.cueKey;
    public string? coreParametersBoosterKey => state.coreParametersBoosterKey;

    public IAsyncOperation SelectCue(string cueKey) => _server.SelectCue(cueKey);

    public IAsyncOperation SelectAssistant(string assistantKey) => _server.SelectAssistant(assistantKey);

    public IAsyncOperation SelectCoreParametersBooster(string coreParametersBoosterKey) => _server.SelectCoreParametersBooster(coreParametersBoosterKey);

    public IAsyncOperation UnselectCoreParametersBooster() => _server.UnselectCoreParametersBooster();

    void IClient.IReceiver.SelectCue(string cueKey)
    {
        (var oldKey, state.cueKey) = (state.cueKey, cueKey);
        // The state already holds the new key at this point, so a handler must take the old one
        // from the argument and not from cueKey. Selecting the same cue again still raises both
        // events.
        onCueUnselected?.Invoke(oldKey);
        onCueSelected?.Invoke(cueKey);
    }

    void IClient.IReceiver.SelectAssistant(string assistantKey)
    {
        (var oldKey, state.assistantKey) = (state.assistantKey, assistantKey);
        onAssistantUnselected?.Invoke(oldKey);
        onAssistantSelected?.Invoke(assistantKey);
    }

    /// <summary>
    /// ReplaceBooster raises the unselected event, so listeners clear the old booster before they
    /// hear of the new one.
    /// </summary>
    void IClient.IReceiver.SelectCoreParametersBooster(string coreParametersBoosterKey)
    {
        ReplaceBooster(coreParametersBoosterKey);
        onCoreParametersBoosterSelected?.Invoke(coreParametersBoosterKey);
    }

    /// <summary>
    /// Only the unselected event follows, as nothing takes the old booster's place.
    /// </summary>
    void IClient.IReceiver.UnselectCoreParametersBooster() => ReplaceBooster(null);

    /// <summary>
    /// Shared by selecting and unselecting. The old key is null if no booster was set, and the
    /// event is raised even then.
    /// </summary>
    private void ReplaceBooster(string? boosterKey)
    {
        (var oldKey, state.coreParametersBoosterKey) = (state.coreParametersBoosterKey, boosterKey);
        onCoreParametersBoosterUnselected?.Invoke(oldKey);
    }
}
