/*
 * Runs a menu that shows one item of equipment, from opening to hiding, under a top panel. A
 * subclass starts it with ShowCardProcess and supplies the context, the clicks and optional steps
 * around a refresh or the hiding. After the showing, a loop refreshes the menu when the player's
 * revision has changed and then handles clicks. Close and isTutorialReady are what end that loop,
 * and both are only looked at between its steps.
 */
using System.Collections;
using Client.Player;
using Client.Scenarios.Exchange;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Common.GameplayProtocols.Player.Goods;
using Common.Scenarios.FrameSkipper;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using Common.Ui.Buttons;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Equipment;

/// <summary>The card of one piece of equipment, kept up to date until it is closed.</summary>
public abstract class CardScenario<TMenu, TContext>(LobbyMainFlowScenariosContext lobby, string headerKey, bool waitsForHiding = false)
    where TMenu : BaseMenu, IClosable, IMenu<TContext>
{
    private readonly TopPanelShortcuts _topPanel = new(lobby, headerKey);
    /// <summary>
    /// Taken when the scenario is created, so a change made while the menu was still opening is
    /// caught on the first pass.
    /// </summary>
    private int _shownRevision = lobby.player.revision;
    private bool _isClosed;

    protected LobbyMainFlowScenariosContext lobby { get; } = lobby;
    protected ScenariosContext scenarios => lobby.scenariosContext;
    protected IPlayer player => lobby.player;
    protected CardToolTips toolTips { get; } = new(lobby);
    /// <summary>
    /// Set only once the menu has been shown. The first CreateMenuContext call comes earlier, so
    /// overrides of it must not use the menu.
    /// </summary>
    protected TMenu menu { get; private set; } = null!;

    /// <summary>The card gives way to it at once.</summary>
    protected virtual bool isTutorialReady => false;

    /// <param name="tutorial">Comes before the player may act on the card.</param>
    protected IEnumerator ShowCardProcess(EquipmentTutorial<TMenu>? tutorial = null) => _topPanel.Run(MenuProcess(tutorial));

    protected abstract TContext CreateMenuContext();

    protected abstract void DeclareClicks(Builder clicks);

    /// <summary>The player has the card before them, new or refreshed.</summary>
    protected virtual void OnShown()
    {
    }

    /// <summary>For what plays on the card as it was.</summary>
    protected virtual IEnumerator BeforeRefreshProcess()
    {
        yield break;
    }

    protected virtual IEnumerator BeforeHidingProcess()
    {
        yield break;
    }

    /// <summary>
    /// Only sets a flag; the loop notices it and hides the menu, so code after a call still runs.
    /// </summary>
    protected void Close() => _isClosed = true;

    /// <summary>Pays in gems, and reveals what was bought.</summary>
    protected IEnumerator BuyProcess(Func<IAsyncOperation<IAppliedGood>> buy, long price) => new HardSaleScenario(lobby).Process(buy, price);

    private IEnumerator MenuProcess(EquipmentTutorial<TMenu>? tutorial)
    {
        var showing = lobby.mainFlowMenuManager.StartShowMenu<TMenu, TContext>(CreateMenuContext());
        // The tutorial receives the show operation while it may still be running, so it can act
        // before the card is ready for clicks.
        if (tutorial != null)
            yield return tutorial.Process(showing);
        yield return showing.WaitFinishedProcess();
        menu = showing.result.menu;
        yield return LifeCycleProcess();
        if (isTutorialReady)
        {
            // Waits frame by frame for a running transition to end before the menu is hidden
            // without one.
            while (lobby.mainFlowMenuManager.inTransition)
                yield return null;
            lobby.mainFlowMenuManager.HideCurrentMenuImmediately(showing.result.hideMenuHandler);
            yield break;
        }

        // Without waitsForHiding the process ends as the hiding begins, so the caller's next menu
        // need not wait.
        var hiding = lobby.mainFlowMenuManager.StartHideCurrentMenu(showing.result.hideMenuHandler);
        if (waitsForHiding)
            yield return hiding.WaitFinishedProcess();
    }

    private IEnumerator LifeCycleProcess()
    {
        OnShown();
        var builder = _topPanel.AddTo(new Builder()
            .AddAction(_topPanel.back, Close).AddClosing(menu, Close));
        DeclareClicks(builder);
        var clicks = builder.Build();

        var frameSkipper = new RememberedFrameSkipper();
        while (!_isClosed && !isTutorialReady)
        {
            frameSkipper.RememberFrame();
            // Checked once per pass, so a refresh cannot start while ExecuteProcess is still
            // running. The revision goes by ref, so the call can move it forward.
            if (player.HasChangedSince(ref _shownRevision))
                yield return RefreshProcess();
            // The refresh may have closed the card, in which case no more clicks are taken.
            if (!_isClosed)
                yield return clicks.ExecuteProcess();
            if (!_isClosed)
                yield return frameSkipper.Process();
        }
        toolTips.Hide();
        yield return BeforeHidingProcess();
    }

    private IEnumerator RefreshProcess()
    {
        yield return BeforeRefreshProcess();
        // BeforeRefreshProcess may call Close, for instance when the item is gone; the menu then
        // keeps its old content while it leaves.
        if (_isClosed)
            yield break;
        OnShown();
        // The context is built after OnShown, so whatever that changes at once is already in it.
        menu.Prepare(CreateMenuContext());
    }
}
