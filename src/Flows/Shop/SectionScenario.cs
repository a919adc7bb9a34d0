using System.Collections;
using Client.Player;
using Client.Ui.ShopMenu;
using Client.Ui.Views.Shop.Currency;
using Common.Scenarios.SingleActionExecutor;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Shop;

/// <summary>What the sections of the shop and their dialogs have in common: a top panel, and views that follow the player's state.</summary>
internal abstract class ShopFlow(ShopVisit visit, string headerKey, TabMode[] unclickable)
{
    protected ShopVisit visit { get; } = visit;
    protected ShopTopPanel topPanel { get; } = new(visit, headerKey, unclickable);
    protected LobbyMainFlowScenariosContext lobby => visit.lobby;
    protected ScenariosContext scenarios => lobby.scenariosContext;
    protected IPlayer player => lobby.player;
    protected bool isDirty { get; set; }

    public IEnumerator Process()
    {
        Subscribe();
        yield return topPanel.Run(ScreenProcess());
        Unsubscribe();
    }

    protected abstract IEnumerator ScreenProcess();

    protected virtual void Subscribe() { }

    protected virtual void Unsubscribe() { }

    protected void SetDirty() => isDirty = true;

    protected void SetDirty<T>(T _) => SetDirty();
}

/// <summary>One section, until the player leaves the shop or chooses another tab.</summary>
internal abstract class SectionScenario(ShopVisit visit, string headerKey, params TabMode[] unclickable) : ShopFlow(visit, headerKey, unclickable)
{
    protected ShopMenu menu => visit.menu;
    protected bool isOver => visit.isLeft || visit.isSelectionChanged;

    /// <summary>Its clicks are declared anew after each refresh.</summary>
    protected virtual bool needsRefresh => isDirty;

    public abstract ShopMenu.IActiveSection CreateContext();

    protected abstract void DeclareClicks(Builder clicks);

    protected virtual IEnumerator RefreshProcess()
    {
        menu.RefreshActiveSections(CreateContext());
        yield break;
    }

    /// <summary>The player has the section before them, new or refreshed.</summary>
    protected virtual void OnShown() { }

    protected sealed override IEnumerator ScreenProcess()
    {
        yield return visit.WaitUntilShown();
        while (!isOver)
        {
            if (needsRefresh)
            {
                isDirty = false;
                yield return RefreshProcess();
                continue;
            }
            OnShown();
            var clicks = topPanel.DeclareClicks(visit.Leave);
            DeclareClicks(clicks);
            yield return clicks.Build().LoopProcess(() => isOver || needsRefresh, visit.RefreshBadgesIfDirty);
        }
    }
}

/// <summary>A dialog that sells something for gems. It stays open after a purchase that came to nothing.</summary>
internal abstract class SaleScenario<TMenu, TContext>(ShopVisit visit, string headerKey, params TabMode[] unclickable)
    : ShopFlow(visit, headerKey, unclickable) where TMenu : BaseMenu, IMenu<TContext>
{
    private bool _isClosed;

    protected abstract TContext CreateMenuContext();

    protected abstract void DeclareClicks(Builder clicks, TMenu menu);

    protected void Close() => _isClosed = true;

    protected override IEnumerator ScreenProcess() => lobby.mainFlowMenuManager.Run<TMenu, TContext>(CreateMenuContext(), LifeCycleProcess, waitsForHiding: false);

    private IEnumerator LifeCycleProcess(TMenu menu)
    {
        var clicks = topPanel.DeclareClicks(Close);
        DeclareClicks(clicks, menu);
        return clicks.Build().LoopProcess(() => _isClosed || visit.isSelectionChanged, () =>
        {
            if (isDirty)
                menu.Prepare(CreateMenuContext());
            isDirty = false;
        });
    }
}
