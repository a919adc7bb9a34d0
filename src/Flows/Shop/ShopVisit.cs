/*
 * Holds what the flows of one shop opening share: the menu, the offers monitor, the badges and the
 * signs that a flow should end. Show must come before the menu is used, and Hide before Dispose.
 * The top panel turns the back button into the action its owner gives and a counter into Redirect.
 * Redirect only changes the selection; the running loops notice it through isSelectionChanged and
 * end by themselves.
 */
using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.ShopMenu;
using Client.Ui.Views.Shop;
using Client.Ui.Views.Shop.Currency;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Shop;

/// <summary>What the sections share from the opening of the shop to its closing.</summary>
internal sealed class ShopVisit : IDisposable
{
    /// <summary>
    /// Unset until Show; the menu and its hide handler are both read from its result.
    /// </summary>
    private IAsyncOperation<StartShowAsyncOperationResult<ShopMenu>> _showing;
    private bool _areBadgesDirty;

    public ShopVisit(LobbyMainFlowScenariosContext lobby)
    {
        this.lobby = lobby;
        // The view model is reached through lobby, which therefore has to be assigned first.
        offers = new(viewModel.offersViewModel);
        viewModel.shopBadgesCounter.onCountChanged += SetBadgesDirty;
    }

    public LobbyMainFlowScenariosContext lobby { get; }
    public OffersActivityMonitor offers { get; }
    public ViewModels.Shop.ViewModel viewModel => lobby.scenariosContext.shopViewModel;
    public ShopMenu menu => _showing.result.menu;
    /// <summary>
    /// Never reset, so once the player leaves, the running section and the shop's loop both end.
    /// </summary>
    public bool isLeft { get; private set; }

    /// <summary>The tabs name another section or currency than the one whose flow runs.</summary>
    public bool isSelectionChanged =>
        selectedSection != viewModel.sectionModeRepository.currentMode || selectedTab is { } tab && tab != viewModel.currencyViewModel.tabModeRepository.currentMode;

    private SectionMode selectedSection => menu.navigationWidget.selectedSectionMode;

    /// <summary>None outside its section, and until that has been shown.</summary>
    private TabMode? selectedTab =>
        viewModel.sectionModeRepository.currentMode == SectionMode.Currency ? menu.currencySectionWidget.navigationWidget.selectedSectionMode : null;

    public void Show(ShopMenu.Context context) => _showing = lobby.mainFlowMenuManager.StartShowMenu<ShopMenu, ShopMenu.Context>(context);

    public IEnumerator WaitUntilShown() => _showing.WaitFinishedProcess();

    public void Leave() => isLeft = true;

    public void Hide() => lobby.mainFlowMenuManager.StartHideCurrentMenu(_showing.result.hideMenuHandler);

    public void Redirect(TabMode tab)
    {
        menu.navigationWidget.SetSelectedSection(SectionMode.Currency);
        menu.currencySectionWidget.navigationWidget.SetSelectedSection(tab);
        // Outside the currency section selectedTab is null, so RememberSelection wouldn't store
        // the tab, and it is written here. Inside it the repository is left alone, because its
        // difference from the menu is what ends the running tab.
        if (selectedTab == null)
            viewModel.currencyViewModel.tabModeRepository.SetMode(tab);
    }

    public void RememberSelection()
    {
        // The tab goes first, since selectedTab depends on the stored section. On the way from
        // Currency to Cues, the reverse order would make it null and lose the tab.
        if (selectedTab is { } tab)
            viewModel.currencyViewModel.tabModeRepository.SetMode(tab);
        viewModel.sectionModeRepository.SetMode(selectedSection);
    }

    /// <summary>
    /// Called by the section's click loop. A change during a dialog stays marked until that loop
    /// runs again.
    /// </summary>
    public void RefreshBadgesIfDirty()
    {
        if (_areBadgesDirty)
            menu.RefreshNavigationBadges(viewModel.GetBadgesCounterView());
        _areBadgesDirty = false;
    }

    public void Dispose()
    {
        viewModel.shopBadgesCounter.onCountChanged -= SetBadgesDirty;
        offers.Dispose();
    }

    private void SetBadgesDirty() => _areBadgesDirty = true;
}

/// <summary>The top panel within the shop. A counter leads to the tab of its currency.</summary>
/// <param name="unclickable">The currencies whose counters are only shown.</param>
internal sealed class ShopTopPanel(ShopVisit visit, string headerKey, params TabMode[] unclickable)
{
    /// <summary>
    /// The handlers live as long as the panel, so clicks can be declared again after each refresh
    /// while Run keeps showing the same buttons.
    /// </summary>
    private readonly BackButtonHandler _back = new();
    private readonly CounterButtonHandler _hard = new();
    private readonly CounterButtonHandler _soft = new();

    /// <summary>
    /// An unclickable currency gets null in place of its handler, so the action declared for it is
    /// never reached from this panel.
    /// </summary>
    public IEnumerator Run(IEnumerator process) => visit.lobby.topPanelsContextStackController.Run(
        new ContextBuilder().WithBackButton(_back).WithCurrentMenuName(headerKey)
            .WithSoftCurrency(unclickable.Contains(TabMode.Soft) ? null : _soft).WithHardCurrency(unclickable.Contains(TabMode.Hard) ? null : _hard),
        process);

    /// <summary>
    /// Sections pass Leave as goBack, dialogs pass Close. A counter clicked in a dialog ends both
    /// the dialog and the section beneath it, as both watch the selection.
    /// </summary>
    public Builder DeclareClicks(Action goBack) => new Builder()
        .AddAction(_back, goBack)
        .AddAction(_hard, () => visit.Redirect(TabMode.Hard))
        .AddAction(_soft, () => visit.Redirect(TabMode.Soft));
}
