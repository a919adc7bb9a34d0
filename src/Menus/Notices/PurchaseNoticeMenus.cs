/*
 * Shows the outcome of purchases and ad rewards: one notice for a late success, two for failures.
 * BaseCurrencyErrorMenu builds a message for every value of an error enum through CauseText, and
 * Show then picks one and decides on the support button. The two error menus supply the key, the
 * look and the causes that deserve support, and call Show from Prepare. Build must come before
 * Prepare, because it creates the message and the buttons.
 */
using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using SkiaSharp;
using static Ui.Templates.Parts;

namespace Client.Ui.Error;

/// <summary>A purchase that took its time has come through.</summary>
[Original("Prefabs/Menus/Error/DeferredIapProcessedMenu")]
public sealed class DeferredIapProcessedMenu : BaseMenu, IMenu
{
    private UiInputClickRegistrator _confirmClickRegistrator;

    public IUiInputClickRegistrator confirmClickRegistrator => _confirmClickRegistrator;

    public void Prepare() { }

    protected override Node Build() => Notice(Palette.violet, "gift", "DeferredIapTitle",
        Text("DeferredIapText", Message),
        Buttons(Button(Receive, "DeferredIapConfirm").Style(Closes).As(out _confirmClickRegistrator)));
}

/// <summary>Says why something was not delivered. Support is offered where it can help.</summary>
public abstract class BaseCurrencyErrorMenu<TError>(string key, string icon, SKColor color, params TError[] supported) : BaseMenu
    where TError : struct, Enum
{
    private CauseText<TError> _message;
    private UiInputClickRegistrator _supportClickRegistrator;
    private UiInputClickRegistrator _confirmClickRegistrator;

    public IUiInputClickRegistrator supportClickRegistrator => _supportClickRegistrator;
    public IUiInputClickRegistrator confirmClickRegistrator => _confirmClickRegistrator;

    /// <summary>
    /// Message and button are both set on each call, so nothing of an earlier error remains. For
    /// purchases, ProcessingFailed shows the message "IapErrorProcessingFailed" with support, while
    /// WillBeProcessedLater shows its message with the confirm button alone.
    /// </summary>
    protected void Show(TError errorType)
    {
        _message.Show(errorType);
        _supportClickRegistrator.sceneObject.SetActive(supported.Contains(errorType));
    }

    /// <summary>
    /// The title and the messages share one key, as in "AdErrorTitle" and "AdErrorTimeOut", so an
    /// error value named Title would collide with the title.
    /// </summary>
    protected override Node Build() => Notice(color, icon, key + "Title",
        Nodes.New(() => new CauseText<TError>(key), out _message),
        Buttons(Button(Quiet, "NoticeSupport").As(out _supportClickRegistrator), Button(Other, "NoticeOk").Style(Closes).As(out _confirmClickRegistrator)));
}

/// <summary>
/// The causes listed after the colour are those that offer support; a cause added to the enum gets
/// none until it is listed too.
/// </summary>
[Original("Prefabs/Menus/Error/IapCurrencyBuyErrorMenu")]
public sealed class IapCurrencyBuyErrorMenu() : BaseCurrencyErrorMenu<IapCurrencyBuyErrorMenu.Context.ErrorType>(
        "IapError", "receipt", Palette.violet,
        Context.ErrorType.ProcessedByAnotherPlayer, Context.ErrorType.ProcessingFailed, Context.ErrorType.ProductUnavailable),
    IMenu<IapCurrencyBuyErrorMenu.Context>
{
    public void Prepare(Context context) => Show(context.errorType);

    public sealed class Context
    {
        public ErrorType errorType;

        /// <summary>
        /// The names are the ends of text keys, so renaming or adding one calls for a matching
        /// text.
        /// </summary>
        public enum ErrorType
        {
            PreviousRequestWaitToBeProcessed,
            WillBeProcessedLater,
            ProcessedByAnotherPlayer,
            ProcessingFailed,
            ProductUnavailable,
            Other,
        }
    }
}

/// <summary>
/// Unlike in the purchase menu, Other offers support here.
/// </summary>
[Original("Prefabs/Menus/Error/AdCurrencyErrorMenu")]
public sealed class AdCurrencyErrorMenu() : BaseCurrencyErrorMenu<AdCurrencyErrorMenu.Context.ErrorType>(
        "AdError", "no signal", Palette.azure, Context.ErrorType.TimeOut, Context.ErrorType.Other),
    IMenu<AdCurrencyErrorMenu.Context>
{
    public void Prepare(Context context) => Show(context.errorType);

    public sealed class Context
    {
        public ErrorType errorType;

        public enum ErrorType
        {
            NoFill,
            AdClosedTooEarly,
            TimeOut,
            Other,
        }
    }
}
