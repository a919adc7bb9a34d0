/*
 * Listens to the player's assistant and cue events and raises its own event of the same name when
 * the key is the one in the deck. The constructor makes all the subscriptions, and IfAssistant and
 * IfCue do the filtering. Putting another cue or assistant in the deck raises nothing here by
 * itself.
 */
using Client.Player;

namespace Client.DataModels.Equipment.Deck;

/// <summary>Passes on only those changes of the equipment that concern what is in the deck.</summary>
public sealed class DataModel
{
    private readonly Player.Deck.IModel _deckModel;

    public DataModel(IPlayer player)
    {
        _deckModel = player.deckModel;
        // The event field is read inside the lambda, when the player's event comes, so handlers
        // added after construction are reached too. The filter gives null for a key outside the
        // deck, and ?. then skips the call.
        player.assistantsEnergyEvents.onAssistantEnergyChanged += key => IfAssistant(key, onAssistantEnergyChanged)?.Invoke();
        player.assistantsEnergyEvents.onAssistantContextChanged += key => IfAssistant(key, onAssistantContextChanged)?.Invoke();
        player.assistantsProgressionEvents.onAssistantPointsAdded += key => IfAssistant(key, onAssistantPointsAdded)?.Invoke();
        player.assistantsProgressionEvents.onAssistantRewardClaimed += (key, index) => IfAssistant(key, onAssistantRewardClaimed)?.Invoke(index);
        player.cuesCollectionEvents.onCueWatched += key => IfCue(key, onCueWatched)?.Invoke(key);
        player.cuesProgressionEvents.onCueUnlocked += (key, levelIndex) => IfCue(key, onCueUnlocked)?.Invoke(key, levelIndex);
        player.cuesProgressionEvents.onCueUpgraded += (key, points) => IfCue(key, onCueUpgraded)?.Invoke(key, points);
        player.cuesProgressionEvents.onCuePointsAdded += (key, points) => IfCue(key, onCuePointsAdded)?.Invoke(key, points);
        player.cueChargesEvents.onCueChargeValueChanged += key => IfCue(key, onCueChargeValueChanged)?.Invoke(key);
        player.cueChargesEvents.onCueAutoChargeChanged += key => IfCue(key, onCueAutoChargeChanged)?.Invoke(key);
    }

    /// <summary>
    /// Assistant events carry no key, as it can only be the selected assistant's; the cue events
    /// below pass theirs on.
    /// </summary>
    public event Action? onAssistantEnergyChanged;
    public event Action? onAssistantContextChanged;
    public event Action? onAssistantPointsAdded;
    public event Action<int>? onAssistantRewardClaimed;
    public event Action<string>? onCueWatched;
    public event Action<string, int>? onCueUnlocked;
    public event Action<string, int>? onCueUpgraded;
    public event Action<string, int>? onCuePointsAdded;
    public event Action<string>? onCueChargeValueChanged;
    public event Action<string>? onCueAutoChargeChanged;

    public bool IsDeckAssistantEmpty() => string.IsNullOrEmpty(_deckModel.assistantKey);

    public bool IsAssistantSelected(string assistantKey) => _deckModel.IsAssistantSelected(assistantKey);

    public bool IsCueSelected(string cueKey) => _deckModel.IsCueSelected(cueKey);

    /// <summary>
    /// The deck is checked at the moment of the event, so a change of selection takes effect at
    /// once, without subscribing again. Null also comes back when nobody is subscribed.
    /// </summary>
    private T? IfAssistant<T>(string assistantKey, T? subscribers) where T : Delegate => IsAssistantSelected(assistantKey) ? subscribers : null;

    private T? IfCue<T>(string cueKey, T? subscribers) where T : Delegate => IsCueSelected(cueKey) ? subscribers : null;
}
