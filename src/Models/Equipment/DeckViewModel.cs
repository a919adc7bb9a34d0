/*
 * Assembles the view of the deck from the player's selected keys, handing each key to the view
 * model of its kind. The assistant and booster slots can be empty, while the cue is looked up
 * without such a check.
 */
using Client.Scenarios;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Equipment.CoreParametersBoosters;

namespace Client.ViewModels.Deck;

public sealed class ViewModel(ScenariosContext context)
{
    private Player.Deck.IModel deck => context.player.deckModel;

    public DeckView GetView() => new()
    {
        assistant = GetAssistant(),
        cue = GetCue(),
        rankBonusesView = context.cuesCollectionRankBonusesViewModel.GenerateCurrentRankBonusesView(),
        boosterView = GetCoreParametersBooster(),
        assistantSlotUnlocked = context.playerAssistantDataModel.HasAssistants(),
        boosterSlotUnlocked = context.player.coreParametersBoostersUnlockModel.unlocked
    };

    /// <summary>
    /// A selected assistant decides first. With none selected, the slot is empty if the player has
    /// assistants to put there, and locked if not.
    /// </summary>
    public DeckView.BaseDeckAssistant GetAssistant() =>
        !context.deckDataModel.IsDeckAssistantEmpty()
            ? new DeckView.SelectedDeckAssistant { assistantView = context.playerAssistantViewModel.GetAssistant(deck.assistantKey!) }
        : context.playerAssistantDataModel.HasAssistants() ? new DeckView.EmptyDeckAssistant()
        : new DeckView.LockedDeckAssistant();

    public Cue GetCue() => context.cueViewModel.GetCue(deck.cueKey);

    /// <summary>
    /// Null stands for an empty slot, since GetBoosterView would fail on a key the player's
    /// boosters don't contain.
    /// </summary>
    public BoosterView? GetCoreParametersBooster() =>
        string.IsNullOrEmpty(deck.coreParametersBoosterKey) ? null : context.coreParametersBoostersViewModel.GetBoosterView(deck.coreParametersBoosterKey);
}
