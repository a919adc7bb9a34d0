/*
 * Plays the steps of a reveal: a single good, a loot box and the cards out of it, the summary, the
 * extra card for an ad and the account level-up. The animated steps wrap iterators in operations
 * that the caller can wait for, while the background panel is started without one. Prepare comes
 * first and empties the stage. The current widget is remembered so that a later step can hide it.
 * Taps are not acted on here: the caller reads goNextRequested and skipAllRequested, and clears
 * them with ResetButtons.
 */
using System.Collections;
using Art.Theme;
using Client.AnimationsHelpers;
using Client.Ui.Goods;
using Client.Ui.Goods.Cards;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Goods.Reaction;
using Common.CancellationToken;
using Common.Helpers;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.SkelmoAnimation.Helpers;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Ui.AppliedGoods;

using AnimationType = AppliedGoodWidget.AnimationType;
using HeightMode = AppliedGoodPanelWidget.HeightMode;
using LevelUpWidget = AccountProgressLevelUpAppliedGoodWidget;

/// <summary>The stage on which all that is granted is revealed. Flows decide the order; a cancelled step jumps to its end.</summary>
public sealed partial class AppliedGoodsMenu : BaseMenu, IMenu
{
    private UiInputClickRegistrator _goNextClickRegistrator;
    private UiInputClickRegistrator _skipAllClickRegistrator;
    private Text _remainingRewardsCounter;
    private SceneObject _remainingRewardsGo;
    private SceneObject _tapToGoNextHintGo;
    private SceneObject _tapToCloseHintGo;
    private SceneObject _tapToOpenLootBoxHintGo;
    private AppliedGoodPanelWidget _appliedGoodPanelWidget;
    private LootBoxAppliedGoodWidget _lootBoxAppliedGoodWidget;
    private CardAppliedGoodWidget _cardAppliedGoodWidget;
    private CounterAppliedGoodWidget _counterAppliedGoodWidget;
    private CueAppliedGoodWidget _cueAppliedGoodWidget;
    private LevelUpWidget _accountProgressLevelUpAppliedGoodWidget;
    private SceneObject _summaryGo;
    private RectTransform _summaryRow;
    private ParticleSystem _summaryConfetti;
    private SummaryWidget _summaryWidget;
    private SceneObject _extraRewardContainerGo;
    private ExtraCueForAdAppliedGoodWidget _extraCueForAdAppliedGoodWidget;
    private SimpleAnimationController _animationController;
    private Clip _giftAnimation;
    private Clip _summaryAnimation;
    private Clip _extraRewardAnimation;
    /// <summary>
    /// Null while no good is on show. ShowProcess sets it without hiding the widget before, so
    /// HideCurrentGood has to finish between two goods; otherwise a different widget left on show
    /// can no longer be reached for hiding.
    /// </summary>
    private AppliedGoodWidget? _currentGoodWidget;

    public IClickRegistrator goNextClickRegistrator => _goNextClickRegistrator;
    public IClickRegistrator skipAllClickRegistrator => _skipAllClickRegistrator;
    public bool goNextRequested => _goNextClickRegistrator.isClicked;
    public bool skipAllRequested => _skipAllClickRegistrator.isClicked;
    public bool skipAllButtonShown => _skipAllClickRegistrator.sceneObject.activeSelf;
    /// <summary>
    /// Turns true when the box has finished dropping in, not when ShowLootBox is called, and false
    /// again through Prepare or HideLootBox.
    /// </summary>
    public bool hasLootBox { get; private set; }
    public bool isBackgroundPanelShown => _appliedGoodPanelWidget.sceneObject.activeSelf;
    public ExtraCueForAdAppliedGoodWidget extraCueForAdAppliedGoodWidget => _extraCueForAdAppliedGoodWidget;

    /// <summary>
    /// Needed before a new reveal, because the widgets keep what the last one left. Switching off
    /// the panel also makes isBackgroundPanelShown false, which is why the first good brings the
    /// gift animation.
    /// </summary>
    public void Prepare()
    {
        _currentGoodWidget = null;
        hasLootBox = false;
        Component[] widgets =
        [
            _appliedGoodPanelWidget, _lootBoxAppliedGoodWidget, _cardAppliedGoodWidget, _counterAppliedGoodWidget, _cueAppliedGoodWidget,
            _accountProgressLevelUpAppliedGoodWidget,
        ];
        foreach (var widget in widgets)
            widget.sceneObject.SetActive(false);
        _summaryGo.SetActive(false);
        _extraRewardContainerGo.SetActive(false);
        _extraCueForAdAppliedGoodWidget.Reset();
        // The gift is not switched off like the widgets: its clip has scale 0 at time 0, and
        // stopping there hides it.
        _animationController.SetAnimationClip(_giftAnimation);
        _animationController.SetNormalizedTimeWithStop(0);
        HideHints();
        HideRemainingRewardCounter();
        HideSkipAllButton();
        // A tap left from the last reveal would otherwise count as a request in the new one.
        ResetButtons();
    }

    public IAsyncOperation Show(AnimationType animationType, BaseAppliedGoodView good, ICancellationToken cancellationToken)
        => this.StartOperation(ShowProcess(animationType, good, cancellationToken));

    public IAsyncOperation HideCurrentGood(ICancellationToken cancellationToken) => this.StartOperation(HideCurrentGoodProcess(cancellationToken));

    public void ShowBackgroundPanel(ICancellationToken cancellationToken) => StartProcedure(_appliedGoodPanelWidget.Show(cancellationToken, HeightMode.Default));

    public void ShowBackgroundPanelForAccountProgressLevelUp(ICancellationToken cancellationToken)
        => StartProcedure(_appliedGoodPanelWidget.Show(cancellationToken, HeightMode.AccountProgressLevelUp));

    public IAsyncOperation ShowLootBox(Skeleton template, ICancellationToken cancellationToken) => this.StartOperation(ShowLootBoxProcess(template, cancellationToken));

    /// <summary>Finishes when the first card leaves the box, which goes on moving.</summary>
    public IAsyncOperation OpenLootBox(ICancellationToken cancellationToken)
        => this.StartOperation(UntilCardLeaves(_lootBoxAppliedGoodWidget.Open, cancellationToken));

    public IAsyncOperation ShowLootBoxCardAnimation(ICancellationToken cancellationToken)
        => this.StartOperation(UntilCardLeaves(_lootBoxAppliedGoodWidget.ShowLootBoxCardAnimation, cancellationToken));

    public IAsyncOperation HideLootBox(ICancellationToken cancellationToken)
        => this.StartOperation(CoroutineExtensions.CoroutineWrapper(_lootBoxAppliedGoodWidget.Hide(cancellationToken), () => hasLootBox = false));

    public IAsyncOperation ShowSummary(BaseAppliedGoodView[] goods, ICancellationToken cancellationToken)
        => this.StartOperation(ShowSummaryProcess(goods, cancellationToken));

    /// <summary>Makes room for the button below the extra card.</summary>
    public IAsyncOperation ShowBackgroundPanelSummaryAnimation(ICancellationToken cancellationToken)
        => this.StartOperation(_animationController.PlayAnimationClip(_summaryAnimation, cancellationToken));

    public IAsyncOperation ShowExtraGoodForAdAnimation(ICancellationToken cancellationToken)
    {
        // The clip only scales the card, so the container that Prepare switched off has to be on
        // first.
        _extraRewardContainerGo.SetActive(true);
        return this.StartOperation(_animationController.PlayAnimationClip(_extraRewardAnimation, cancellationToken));
    }

    /// <summary>
    /// Takes away the current good and the summary and fills the level-up widget that the next two
    /// methods animate, so it has to go before them.
    /// </summary>
    public IAsyncOperation ShowAccountProgressLevelUp(LevelUpWidget.Context context, ICancellationToken cancellationToken)
        => this.StartOperation(CoroutineExtensions.CoroutineWrapper(HideCurrentGoodProcess(cancellationToken), () =>
        {
            _summaryGo.SetActive(false);
            _accountProgressLevelUpAppliedGoodWidget.Fill(context);
        }));

    public IAsyncOperation AccountProgressLevelUp(LevelUpWidget.LevelUpView view, ICancellationToken cancellationToken)
        => this.StartOperation(_accountProgressLevelUpAppliedGoodWidget.ShowLevelUpAnimation(view, cancellationToken));

    public IAsyncOperation AccountProgressAddExperience(LevelUpWidget.AddExperienceView view, ICancellationToken cancellationToken)
        => this.StartOperation(_accountProgressLevelUpAppliedGoodWidget.ShowAddExperienceAnimation(view, cancellationToken));

    public void ShowRemainingRewardCounter() => _remainingRewardsGo.SetActive(true);

    public void HideRemainingRewardCounter() => _remainingRewardsGo.SetActive(false);

    public void UpdateRemainingRewardCounterValue(int value) => _remainingRewardsCounter.text = $"{value}";

    public void ShowSkipAllButton() => _skipAllClickRegistrator.sceneObject.SetActive(true);

    public void HideSkipAllButton() => _skipAllClickRegistrator.sceneObject.SetActive(false);

    public void ShowTapToGoNextHint() => _tapToGoNextHintGo.SetActive(true);

    public void ShowTapToOpenLootBoxHint() => _tapToOpenLootBoxHintGo.SetActive(true);

    public void ShowTapToCloseHint() => _tapToCloseHintGo.SetActive(true);

    public void HideHints()
    {
        _tapToGoNextHintGo.SetActive(false);
        _tapToOpenLootBoxHintGo.SetActive(false);
        _tapToCloseHintGo.SetActive(false);
    }

    public void ResetButtons()
    {
        _goNextClickRegistrator.ResetClicked();
        _skipAllClickRegistrator.ResetClicked();
    }

    private IEnumerator ShowProcess(AnimationType animationType, BaseAppliedGoodView good, ICancellationToken cancellationToken)
    {
        // With the panel hidden, as after Prepare, the reveal starts with the gift: the panel
        // opens in its own procedure while this one waits for the clip. As long as the panel stays
        // on, later goods skip the gift.
        if (!isBackgroundPanelShown)
        {
            ShowBackgroundPanel(cancellationToken);
            yield return _animationController.PlayAnimationClip(_giftAnimation, cancellationToken);
        }
        // A cue goes to its own widget; of the rest, a good without a Holding goes to the card
        // widget and one with a Holding to the counter widget. Boxes and packs throw, and since
        // this is an iterator they do so when it gets here, after any gift.
        _currentGoodWidget = good switch
        {
            LootBoxAppliedGoodView or LootBoxPackAppliedGoodView or ReactionsPackAppliedGoodView
                => throw new Exception("Unhandled applied good type") { Data = { ["Type"] = good.GetType().FullName } },
            CueAppliedGoodView => _cueAppliedGoodWidget,
            _ => good.Holding() == null ? _cardAppliedGoodWidget : _counterAppliedGoodWidget,
        };
        _currentGoodWidget.Fill(good);
        yield return _currentGoodWidget.Show(animationType, cancellationToken);
    }

    /// <summary>
    /// With no current good it ends at once, so the summary and the level-up can use it without
    /// checking. The field is cleared only after the hide has finished.
    /// </summary>
    private IEnumerator HideCurrentGoodProcess(ICancellationToken cancellationToken)
    {
        if (_currentGoodWidget != null)
            yield return _currentGoodWidget.Hide(cancellationToken);
        _currentGoodWidget = null;
    }

    private IEnumerator ShowLootBoxProcess(Skeleton template, ICancellationToken cancellationToken)
    {
        if (isBackgroundPanelShown)
            yield return _appliedGoodPanelWidget.Hide(cancellationToken);
        // Fill creates the skeleton that Show plays on, so the two can't change places.
        _lootBoxAppliedGoodWidget.Fill(template);
        yield return _lootBoxAppliedGoodWidget.Show(cancellationToken);
        hasLootBox = true;
    }

    /// <summary>
    /// Waits for an event inside the animation, not for its end. The animation runs in its own
    /// procedure and goes on after this one returns. A cancelled token ends the wait too, so it
    /// does not hang on an event that a shortened animation has not reached.
    /// </summary>
    private IEnumerator UntilCardLeaves(Func<AnimationEventHandler, ICancellationToken, IEnumerator> animation, ICancellationToken cancellationToken)
    {
        // A new handler for each call, so the trigger of an earlier card can't end this wait.
        var card = new AnimationEventHandler();
        StartProcedure(animation(card, cancellationToken));
        while (!card.isTriggered && !cancellationToken.IsCancellationRequested())
            yield return null;
    }

    private IEnumerator ShowSummaryProcess(BaseAppliedGoodView[] goods, ICancellationToken cancellationToken)
    {
        yield return HideCurrentGoodProcess(cancellationToken);
        _summaryGo.SetActive(true);
        var cards = _summaryWidget.Fill(goods, true);
        // as large as leaves room for the extra card
        var width = (goods.Length + 1) * (GoodCardWidget.Width * SummaryCardScale + Space.Cards) + 2 * Space.Padding;
        // The width counts one card more than there are goods. A row 2000 wide that needs 1600 is
        // scaled by 1.25; one that needs 1000 would give 2 and is held at about 1.41; one that
        // needs 2500 would give .8 and is held at 1, so many goods never shrink the row here.
        _summaryRow.localScale = new(Math.Clamp(_summaryRow.size.X / width, 1, LargestSummaryScale));
        // One precious card is enough for the confetti, which is started without waiting for it.
        if (cards.Any(card => card.isPrecious))
            _summaryConfetti.Play();
        yield return _summaryWidget.Show(cancellationToken).WaitFinishedProcess();
    }
}
