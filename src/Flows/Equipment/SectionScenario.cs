using System.Collections;
using Client.Player;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.Equipment;
using Client.Ui.Views.Equipment;
using Common.Scenarios.FrameSkipper;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Equipment;

/// <summary>One visit to a section of the equipment. It ends with the screen's result, or without one when another tab is chosen or its tutorial falls due.</summary>
internal abstract class SectionScenario(LobbyMainFlowScenariosContext lobby, SectionMode section, string headerKey)
{
    private readonly TopPanelShortcuts _topPanel = new(lobby, headerKey);
    private readonly HashSet<string> _dirtyKeys = [];
    private bool _needsRefill;

    protected LobbyMainFlowScenariosContext lobby { get; } = lobby;
    protected ScenariosContext scenarios => lobby.scenariosContext;
    protected IPlayer player => lobby.player;
    protected EquipmentMenu menu { get; private set; } = null!;
    protected ScenarioResult<EquipmentScenario.IResult> result { get; private set; } = null!;
    protected virtual bool hasAvailableTutorial => false;

    /// <param name="needsRefill">Nobody has kept the section up to date since the menu was filled.</param>
    public IEnumerator Process(
        IAsyncOperation<StartShowAsyncOperationResult<EquipmentMenu>> showing, ScenarioResult<EquipmentScenario.IResult> screenResult, bool needsRefill)
    {
        (result, _needsRefill) = (screenResult, needsRefill);
        Subscribe();
        yield return _topPanel.Run(MenuProcess(showing));
        Unsubscribe();
    }

    protected abstract void Subscribe();

    protected abstract void Unsubscribe();

    /// <summary>Comes before the player may act in the section.</summary>
    protected virtual IEnumerator SelectTutorialProcess(IAsyncOperation<StartShowAsyncOperationResult<EquipmentMenu>> showing)
    {
        yield break;
    }

    protected virtual void OnOpened()
    {
    }

    protected abstract void Refill();

    protected abstract void RefreshCard(string key);

    /// <summary>Asked anew after each refill, which gives the cards new latches.</summary>
    protected abstract void DeclareClicks(Builder clicks);

    protected void SetNeedsRefill() => _needsRefill = true;

    /// <summary>The deck tells of the thing that it lets go of, also when it had none.</summary>
    protected void SetDirty(string? key)
    {
        if (!string.IsNullOrEmpty(key))
            _dirtyKeys.Add(key);
    }

    protected void SetDirty(string key, int _) => SetDirty(key);

    protected static void AddCards(Builder clicks, IReadOnlyDictionary<string, ICollectionCard> cards, Func<string, IEnumerator> open)
    {
        foreach (var (key, card) in cards)
            clicks.AddAction(card.clickRegistrator, () => open(key));
    }

    private IEnumerator MenuProcess(IAsyncOperation<StartShowAsyncOperationResult<EquipmentMenu>> showing)
    {
        if (hasAvailableTutorial)
            yield return SelectTutorialProcess(showing);
        yield return showing.WaitFinishedProcess();
        menu = showing.result.menu;
        menu.ActivateMode(section);
        OnOpened();

        var badges = scenarios.equipmentBadgesCounterViewModel.equipmentBadgesCounter;
        badges.onCountChanged += RefreshBadges;
        RefreshBadges();
        yield return LifeCycleProcess();
        badges.onCountChanged -= RefreshBadges;
    }

    private IEnumerator LifeCycleProcess()
    {
        var clicks = BuildButtonsExecutor();
        var frameSkipper = new RememberedFrameSkipper();
        while (menu.navigationWidget.selectedSectionMode == section && !hasAvailableTutorial)
        {
            frameSkipper.RememberFrame();
            if (CheckDirtyFlags())
                clicks = BuildButtonsExecutor();
            yield return clicks.ExecuteProcess();
            if (result.hasResult)
                yield break;
            yield return frameSkipper.Process();
        }
    }

    /// <summary>Says whether the whole section was filled anew.</summary>
    private bool CheckDirtyFlags()
    {
        if (!_needsRefill)
            foreach (var key in _dirtyKeys)
                RefreshCard(key);
        _dirtyKeys.Clear();
        if (!_needsRefill)
            return false;
        _needsRefill = false;
        Refill();
        return true;
    }

    private Executor BuildButtonsExecutor()
    {
        var clicks = new Builder();
        DeclareClicks(clicks);
        return _topPanel.AddTo(clicks.AddAction(_topPanel.back, () => result.SetResult(new EquipmentScenario.QuitResult()))).Build();
    }

    private void RefreshBadges() => menu.navigationWidget.SetBadges(scenarios.equipmentBadgesCounterViewModel.GetEquipmentBadgesCounterView());
}
