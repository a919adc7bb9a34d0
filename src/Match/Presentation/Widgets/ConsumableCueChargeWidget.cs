/*
 * Shows how many charges a cue has left and offers to charge it, by a payment or automatically.
 * Prepare fills the whole panel by running the three Refresh methods, which can also be called
 * alone when a single value changes. Clicks are passed on through the registrators, and the widget
 * itself changes no charges.
 */
using Common.Ui.Buttons;
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.Ui.GraphicColorModifier;
using TextFormatting;
using Ui.Templates;

namespace Common.Core.Common.Ui;

/// <summary>How often a cue can still be used, and the ways to charge it.</summary>
public sealed partial class ConsumableCueChargeWidget : KelvoBehavior
{
    private SceneObject _hasChargesIcon;
    private SceneObject _emptyChargesIcon;
    private SceneObject _emptyChargeEffects;
    private Text _chargesCountText;
    private ProgressBarWidget _chargeBar;
    private Text _chargeUpPriceText;
    private SceneObject _freePriceText;
    private GraphicColorModifier _chargeUpButtonColor;
    private Switch _autoChargeUpSwitch;
    private UiInputClickRegistrator _chargeUpClickRegistrator;
    private UiInputClickRegistrator _autoChargeUpClickRegistrator;

    public IUiInputClickRegistrator chargeUpClickRegistrator => _chargeUpClickRegistrator;
    public IUiInputClickRegistrator autoChargeUpClickRegistrator => _autoChargeUpClickRegistrator;

    /// <summary>
    /// Sets each part that depends on the context, so the same widget can be prepared again for
    /// another cue.
    /// </summary>
    public void Prepare(Context context)
    {
        RefreshAutoChargeUp(context.isAutoChargeUp);
        RefreshCurrentChargesCount(context.currentChargesCount, context.maxChargesCount);
        RefreshChargeUpButtonText(context.chargeUpSoftCurrencyPrice, context.isChargeUpButtonInteractable);
    }

    public void RefreshAutoChargeUp(bool isAutoChargeUp) => _autoChargeUpSwitch.isOn = isAutoChargeUp;

    public void RefreshCurrentChargesCount(int currentChargesCount, int maxChargesCount)
    {
        // The cast makes this a float division: 3 of 4 charges fill 0.75, where integers would
        // give 0. The maximum has to be above zero for the share to mean anything.
        _chargeBar.SetFilling((float)currentChargesCount / maxChargesCount);
        _chargesCountText.text = $"{currentChargesCount}/{maxChargesCount}";
        SetChargeIconHasCharges(currentChargesCount > 0);
    }

    /// <summary>
    /// Switches three objects together, so the full and the empty icon never show at once. A count
    /// of 0 arrives here as false and brings up the empty icon with its mark.
    /// </summary>
    public void SetChargeIconHasCharges(bool hasCharges)
    {
        _hasChargesIcon.SetActive(hasCharges);
        _emptyChargesIcon.SetActive(!hasCharges);
        _emptyChargeEffects.SetActive(!hasCharges);
    }

    public void RefreshChargeUpButtonText(long softCurrencyPrice, bool isInteractable)
    {
        // Exactly one of the two labels shows: the free text at price 0, the number at any other
        // price. The number is still written when it is hidden.
        _freePriceText.SetActive(softCurrencyPrice == 0);
        _chargeUpPriceText.sceneObject.SetActive(softCurrencyPrice != 0);
        // Only the colour modifier is told, with 0 for interactable and 1 otherwise; the click
        // registrator is not touched here.
        _chargeUpButtonColor.SetValue(isInteractable ? 0 : 1);
        _chargeUpPriceText.text = CurrencyHelpers.FormatPrice(Currency.Soft, Position.Prefix, softCurrencyPrice);
    }

    public class Context
    {
        public int currentChargesCount;
        public int maxChargesCount;
        public bool isAutoChargeUp;
        public long chargeUpSoftCurrencyPrice;
        public bool isChargeUpButtonInteractable;
    }
}
