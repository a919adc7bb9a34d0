using System.Collections;
using Client.Ui.Equipment;
using Client.Ui.Views.Equipment;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.Equipment;

/// <summary>Asks for the slot that a reaction is to go into, over a blurred picture of the collection.</summary>
public sealed class SelectDeckSlotScenario(LobbyMainFlowScenariosContext lobby, string reactionKey, EquipmentMenu menu)
{
    private readonly TopPanelShortcuts _topPanel = new(lobby, "ReactionsSelectHeader", showsCuesPoints: false);

    /// <param name="selectedSlotIndex">Stays empty when the player goes back or to another section.</param>
    public IEnumerator Process(ScenarioResult<int> selectedSlotIndex)
    {
        var (widget, global) = (menu.reactionsDeckSelectSlotWidget, lobby.globalContext);
        var snapshot = global.renderTexturesPool.Get();
        global.snapshotFiller.Fill(ref snapshot);
        widget.backgroundImage.sprite = snapshot.sprite;
        widget.sceneObject.SetActive(true);
        var reactions = lobby.scenariosContext.reactionsCollectionViewModel;
        widget.Prepare(reactions.GetDeckView(), reactions.GetReactionView(reactionKey));

        var clicks = _topPanel.AddTo(new Builder());
        foreach (var (index, slot) in widget.activeWidgets.Index())
            clicks.AddAction(slot.clickRegistrator, () => selectedSlotIndex.SetResult(index));
        yield return _topPanel.Run(clicks.Build().LoopProcess(
            () => selectedSlotIndex.hasResult || _topPanel.back.isClicked || menu.navigationWidget.selectedSectionMode != SectionMode.Reactions));

        widget.sceneObject.SetActive(false);
        widget.backgroundImage.sprite = null;
        global.renderTexturesPool.Return(snapshot);
    }
}
