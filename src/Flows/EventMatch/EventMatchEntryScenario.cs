using System.Collections;
using Art.Events;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Scenarios.ClubMatch.MatchEntry;
using Client.Scenarios.Shop;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.MatchEntry;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.Pvp;

/// <summary>Lets the player set up cue and booster for an event's match.</summary>
/// <param name="eventChanged">Closes the screen.</param>
internal sealed class EventMatchEntryScenario(LobbyMainFlowScenariosContext lobby, EventLook look, bool needsBooster, ICancellationToken eventChanged)
{
    private readonly BackButtonHandler _back = new();
    private readonly ShopCounters _counters = new(lobby);
    private readonly CancellationToken _closed = new(eventChanged);
    private Func<IEnumerator>? _next;

    /// <param name="playProcess">Runs once the screen has gone, if the player has asked to play.</param>
    public IEnumerator Process(Func<IEnumerator> playProcess)
    {
        yield return lobby.RunScreen<EventMatchEntryMenu, EventMatchEntryMenu.Context>(
            new ContextBuilder().WithCurrentMenuName("MatchEntryHeader").WithBackButton(_back).WithShopCounters(_counters),
            new(look, lobby.scenariosContext.deckViewModel.GetView(), needsBooster), menu => LifeCycleProcess(menu, playProcess));
        if (_next != null)
            yield return _next();
    }

    private IEnumerator LifeCycleProcess(EventMatchEntryMenu menu, Func<IEnumerator> playProcess)
    {
        var clicks = new Builder().AddShopCounters(_counters)
            .AddAction(_back, _closed.CancelRequest)
            .AddAction(menu.closeBackgroundClickRegistrator, _closed.CancelRequest)
            .AddAction(menu.contentWidget.startMatchClickRegistrator, () => CloseFor(playProcess));
        return new EntryDeck(lobby, menu.contentWidget, () => CloseFor(new Seasons.SeasonsMenuScenario(lobby).Process))
            .LoopProcess(clicks, _closed.IsCancellationRequested);
    }

    private void CloseFor(Func<IEnumerator> next)
    {
        _next = next;
        _closed.CancelRequest();
    }
}
