/*
 * Shows the cards of all leagues and opens a perks tooltip when a card's perks are clicked.
 * Process builds the menu's context from the league's view model and standing, and
 * LifeCycleProcess ties each card to its tooltip until the close button is clicked. The tooltip
 * code is kept in extension methods, so that a loot box widget elsewhere can join the same
 * behaviour to its own click builder.
 */
using System.Collections;
using Client.Scenarios.Flows.ToolTips;
using Client.Ui.Leagues;
using Client.Ui.ToolTips;
using Client.Ui.ToolTips.Content;
using Client.Ui.Views.Leagues.Perks;
using Common.DataTypes;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.Leagues;

/// <summary>All leagues with their prizes and perks.</summary>
public sealed class LeaguesInfoScenario(LobbyMainFlowScenariosContext lobby, ILeaguesDataModel league)
{
    public IEnumerator Process() =>
        lobby.RunDialog<LeaguesInfoMenu, LeaguesInfoMenu.Context>(new(league.viewModel.GetAllLeagueCardInfoViews(), league.standing.leagueIndex), LifeCycleProcess);

    private IEnumerator LifeCycleProcess(LeaguesInfoMenu menu)
    {
        var clicks = new Builder();
        foreach (var card in menu.leagueInfoWidgets)
            clicks.AddAction(card.perksClickRegistrator, () => lobby.toolTipsManager.ShowPerks(card.perksToolTipSetup, card.leaguePerksWidget.perkViews));
        // The loop is handed back to the dialog, which runs it; the close click is what ends it.
        return clicks.LoopUntil(menu.closeClickRegistrator);
    }
}

public static class PerksToolTips
{
    public static Builder AddLeaguePerks(this Builder clicks, LobbyMainFlowScenariosContext lobby, LeagueLootBoxPerksWidget widget) =>
        clicks.AddAction(widget.clickRegistrator, () => lobby.toolTipsManager.ShowPerks(widget.toolTipSetup, widget.perkViews));

    public static void ShowPerks(this IToolTipsManager manager, ToolTipSetup<PerksToolTipContent> setup, BasePerkView[] perks)
    {
        // Only loot box perks have a tooltip here: other kinds are passed over, and a list without
        // one shows nothing. A rarity missing from the bonuses yields the default value.
        foreach (var cards in perks.OfType<LootBoxPerkView>().Select(perk => perk.cardsBonuses))
            manager.Show(setup, new PerksToolTipContext(
                cards.GetValueOrDefault(CueRarity.Common), cards.GetValueOrDefault(CueRarity.Rare), cards.GetValueOrDefault(CueRarity.Epic)));
    }
}
