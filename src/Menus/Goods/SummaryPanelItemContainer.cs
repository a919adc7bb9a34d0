/*
 * Shows one good as a card that can pop in, with marks on top for a critical multiplier, a league
 * bonus and having been collected. Either Fill first resets the marks, the click handling and the
 * animation through Prepare, then hands the good to the inner card. With prepareAnimation set, the
 * card waits at the start of its animation until StartShowAnimation is called, and
 * WaitForShowAnimationEnd lets a coroutine follow it to the end.
 */
using System.Collections;
using Art.Theme;
using Client.Ui.Goods.Cards;
using Client.Ui.ToolTips;
using Client.Ui.Views.Goods;
using Common.CancellationToken;
using Common.Localization;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Goods;

/// <summary>A card in a row of goods, with marks for what luck and the league added, and for having been taken.</summary>
public sealed class SummaryPanelItemContainer(float cardScale) : KelvoBehavior
{
    /// <summary>
    /// SummaryWidget uses this length to time its scrolling, so a change here moves that as well.
    /// </summary>
    public const float AppearAnimationLength = .34f;

    private SimpleAnimationController _animationController;
    private UiInputClickRegistrator _toolTipcClickRegistrator;
    private UniversalGoodCardWidget _universalGoodCardWidget;
    private SceneObject _collectedGo;
    private SceneObject _critMultiplierGo;
    private TextLocalization _critMultiplierTextLocalization;
    private SceneObject _leaguePerkGo;
    private TextLocalization _leaguePerkTextLocalization;

    public IClickRegistrator toolTipcClickRegistrator => _toolTipcClickRegistrator;

    public GoodToolTipSetup toolTip => _universalGoodCardWidget.toolTip;

    /// <summary>
    /// Taken from what the inner card reports for a granted good; filling in a promised good does
    /// not touch it.
    /// </summary>
    public bool isPrecious { get; private set; }

    /// <summary>The last promised good that it showed.</summary>
    public BaseGoodView goodView { get; private set; }

    public void Fill(BaseGoodView good, bool prepareAnimation)
    {
        Prepare(prepareAnimation, true);
        _universalGoodCardWidget.Fill(goodView = good);
    }

    public void Fill(BaseAppliedGoodView good, bool prepareAnimation)
    {
        // Has to come before the loop below, as it hides both marks. It also turns off clicks,
        // since granted goods have no tool tip.
        Prepare(prepareAnimation, false);
        isPrecious = _universalGoodCardWidget.Fill(good).isPrecious;
        // A mark appears only if a bonus of its kind is present. There is one mark per kind, so of
        // two bonuses of the same kind the later text stays.
        foreach (var bonus in good.Bonuses())
        {
            (bonus.isCrit ? _critMultiplierTextLocalization : _leaguePerkTextLocalization).Format(Texts.Number($"{bonus.value}"));
            (bonus.isCrit ? _critMultiplierGo : _leaguePerkGo).SetActive(true);
        }
    }

    public void StartShowAnimation()
    {
        // Rewinds first, so the animation can be played again after it has reached its end.
        _animationController.SetNormalizedTimeWithStop(0);
        _animationController.Play(1);
    }

    public IEnumerator WaitForShowAnimationEnd(ICancellationToken cancellationToken)
    {
        // Cancelling ends the wait but does not stop the animation. A card that is already at its
        // end lets the caller go on at once.
        while (_animationController.normalizedTime < 1 && !cancellationToken.IsCancellationRequested())
            yield return null;
    }

    /// <summary>What was collected has no tool tip any more.</summary>
    public void SetCollected(bool isCollected)
    {
        _collectedGo.SetActive(isCollected);
        // Turning the mark off enables clicks again, whichever kind of good was filled in.
        _toolTipcClickRegistrator.uiInputEventListener.enabled = !isCollected;
    }

    protected override Node Build()
    {
        var card = Stack(
            New(() => new UniversalGoodCardWidget(cardScale), out _universalGoodCardWidget),
            Column(
                    Tag(Palette.cherry, Pattern("GoodCritMultiplier", SmallNumber, out _critMultiplierTextLocalization)).Height(38).As(out _critMultiplierGo),
                    Tag(Palette.petrol, Icon("shield", 30), Pattern("GoodLeagueDelta", SmallNumber, out _leaguePerkTextLocalization)).Height(38).As(out _leaguePerkGo))
                .Spacing(Space.Tiny).Align(Anchor.TopLeft).At(Anchor.TopLeft, -Space.Small, -Space.Cards),
            Check(56).At(Anchor.TopRight, Space.Snug, Space.Snug).As(out _collectedGo));
        var root = Clickable(Stack(card)).As(out _toolTipcClickRegistrator).As(out _animationController);
        // The card is fully opaque after .12 of the .34, while it still grows from .4 and turns
        // upright from -10; OutBack carries it slightly past full size before it settles. The
        // tracks move the inner card, so the root keeps its size in the row.
        _animationController.Clip(AppearAnimationLength)
            .Track(value => card.alpha = value, 0, 1, 0, .12f, Ease.Linear)
            .Track(value => card.Scale(value), .4f, 1, ease: Ease.OutBack)
            .Track(value => card.Turn(value), -10, 0, ease: Ease.Out);
        return root;
    }

    /// <param name="hasToolTip">Without one, a click goes through to the screen.</param>
    private void Prepare(bool prepareAnimation, bool hasToolTip)
    {
        // At 1 the card stands in its final pose, and at 0 its alpha is 0.
        _animationController.SetNormalizedTimeWithStop(prepareAnimation ? 0 : 1);
        _toolTipcClickRegistrator.uiInputEventListener.enabled = hasToolTip;
        _collectedGo.SetActive(false);
        _critMultiplierGo.SetActive(false);
        _leaguePerkGo.SetActive(false);
    }
}
