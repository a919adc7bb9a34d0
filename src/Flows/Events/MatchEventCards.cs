using System.Collections;
using Client.Scenarios.VipBrawl;
using Client.Scenarios.WinStreak;
using Client.Ui.Views.Events;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Events;

internal sealed class WinStreakCard(LobbyMainFlowScenariosContext lobby) : EventCard
{
    public override IEnumerator Open(IStashMenuPoxy menuStash) => new WinStreakScenario(lobby).Process();

    protected override BaseEventCardView CreateView() => lobby.scenariosContext.winStreakViewModel.GetWinStreakEventCardView();
}

internal sealed class VipBrawlCard(LobbyMainFlowScenariosContext lobby) : EventCard
{
    public override IEnumerator Open(IStashMenuPoxy menuStash) => new GeneralScenario(lobby, PurchaseSources.EventsSection).Process();

    protected override BaseEventCardView CreateView() => lobby.scenariosContext.vipBrawlViewModel.GetEventCardView();
}
