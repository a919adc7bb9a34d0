/*
 * Holds a cue card and an ad button, and reveals the card when told to. Reset turns the card back
 * and leaves the button visible but deaf; EnableAdButtons then lets both the button and the card
 * take clicks. The caller listens to the two registrators and, once it has a cue to give, calls
 * ShowRevealAnimation.
 */
using Art.Theme;
using Client.Ui.Goods.Cards;
using Client.Ui.Views.Goods;
using Common.CancellationToken;
using Common.Helpers;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.AsyncOperation;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.AppliedGoods;

/// <summary>One more card beside the summary, face down until the player has watched an ad.</summary>
public sealed class ExtraCueForAdAppliedGoodWidget(float cardScale) : KelvoBehavior
{
    private UiInputClickRegistrator _adButtonClickRegistrator;
    private UiInputClickRegistrator _cardClickRegistrator;
    private CueAppliedGoodWidget _cueAppliedGoodWidget;

    public IClickRegistrator adButtonClickRegistrator => _adButtonClickRegistrator;
    public IClickRegistrator cardClickRegistrator => _cardClickRegistrator;

    public void Reset()
    {
        _cueAppliedGoodWidget.ResetAnimation();
        ShowAdButton();
        DisableAdButtons();
    }

    public void ShowAdButton() => _adButtonClickRegistrator.sceneObject.SetActive(true);

    public void HideAdButton() => _adButtonClickRegistrator.sceneObject.SetActive(false);

    /// <summary>
    /// Switches listening and not visibility, which ShowAdButton and HideAdButton handle apart from
    /// it.
    /// </summary>
    public void EnableAdButtons() => SetListening(true);

    public void DisableAdButtons() => SetListening(false);

    public IAsyncOperation ShowRevealAnimation(CueAppliedGoodView cue, ICancellationToken cancellationToken)
    {
        // Fill has to come first, so that the card turns over to this cue. It then appears in the
        // same way as a card out of a loot box.
        _cueAppliedGoodWidget.Fill(cue);
        return this.StartOperation(_cueAppliedGoodWidget.Show(AppliedGoodWidget.AnimationType.LootBox, cancellationToken));
    }

    protected override Node Build()
    {
        // The slot takes the size of the scaled card, and the same scale goes to the widget
        // inside, so layout and card agree.
        var (width, height) = (GoodCardWidget.Width * cardScale, GoodCardWidget.Height * cardScale);
        var slot = Box(
            Clickable(New(() => new CueAppliedGoodWidget { scaleInRow = cardScale }, out _cueAppliedGoodWidget)).As(out _cardClickRegistrator),
            Button(Other, "RevealExtraCue", Icon("video", 40)).At(Anchor.Bottom, 0, -Space.Row).Pivot(.5f, 1).As(out _adButtonClickRegistrator));
        // Searches inactive children too, and relies on the cue widget having a card back among
        // them.
        slot.sceneObject.GetComponentInChildren<RandomCardBackWidget>(true)!.changeIntervalSeconds = .9f;
        // The minimum width keeps the row from squeezing the slot below the width of its card.
        return slot.Size(width, height).With<LayoutElement>(element => element.minWidth = width);
    }

    private void SetListening(bool isListening)
        => _adButtonClickRegistrator.uiInputEventListener.enabled = _cardClickRegistrator.uiInputEventListener.enabled = isListening;
}
