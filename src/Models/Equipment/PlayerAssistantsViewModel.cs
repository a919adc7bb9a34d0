/*
 * Builds the assistants' collection view: the keys are ordered first, then each is turned into a
 * view.
 */
using Client.Ui.Views.Equipment;
using Client.ViewModels.Equipment.Assistant;
using Common.View.Configs.Assistant;

namespace Client.ViewModels.Equipment.AssistantsCollection;

public sealed class PlayerAssistantsViewModel(Player.AssistantsCollection.IModel collection, PlayerAssistantViewModel assistantViewModel, Assistants config)
{
    public AssistantsCollectionView GetView() => new() { assistants = GetAllOrderedAssistants() };

    public AssistantView[] GetAllOrderedAssistants() => [.. GetAllOrderedAssistantKeys().Select(assistantViewModel.GetAssistant)];

    /// <summary>
    /// True sorts after false, so descending puts owned assistants first; within each half the
    /// config's order applies. Each key needs a config entry.
    /// </summary>
    public IEnumerable<string> GetAllOrderedAssistantKeys() =>
        collection.allAssistantKeys.OrderByDescending(collection.IsAssistantOwned).ThenBy(key => config.GetAssistantConfig(key)!.orderInCollection);
}
