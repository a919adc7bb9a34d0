/*
 * Shows the gift for a first purchase in one of two states: a promise that can be closed, or a
 * gift that is due and waits to be collected. The menu builds a dialog around the card widget and
 * passes its state on to it. In both classes Prepare takes the view and ends in Refresh, which can
 * be called again alone once isReached changes. Listeners get at the buttons through the click
 * registrators, whose scene objects Refresh switches on and off.
 */
using Art.Theme;
using Client.Ui.Views.FirstIapGift;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Client.Ui.Offers.OfferParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.FirstIapGift;

/// <summary>Promises the gift for the first purchase, and hands it over.</summary>
[Original("Prefabs/Menus/FirstIapGiftMenu")]
public class FirstIapGiftMenu : BaseMenu, IMenu<FirstIapGiftMenu.Context>
{
    private UiInputClickRegistrator _closeClickRegistrator;
    private FirstIapGiftCardWidget _giftCardWidget;

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public FirstIapGiftCardWidget giftCardWidget => _giftCardWidget;

    /// <summary>
    /// The card goes first because it has to remember needBackButton; the Refresh after it also
    /// sets the menu's own close button, which the card knows nothing of.
    /// </summary>
    public void Prepare(Context context)
    {
        _giftCardWidget.Prepare(context.firstIapGiftView);
        Refresh(context.firstIapGiftView.isReached);
    }

    public void Refresh(bool isReached)
    {
        _giftCardWidget.Refresh(isReached);
        _closeClickRegistrator.sceneObject.SetActive(!isReached);
    }

    public override void ShowExample()
    {
        // A default view has both flags false, so the example shows the promise with the shop
        // button.
        Prepare(new(new()));
        base.ShowExample();
    }

    protected override Node Build()
    {
        // The card has to exist before Closes below can take its consume button. The dialog's
        // second registrator is not needed and is dropped.
        var dialog = PictureDialog(
            Rarity.Epic, Box(Thing("lootbox gold", 290, -24, 30), Thing("gift", 170, 100, -100, -8)).Size(400, 480),
            out _closeClickRegistrator, out UiInputClickRegistrator _, New(out _giftCardWidget).Flex());
        // a gift that is due leaves no other way out
        Closes(new(((Component)_giftCardWidget.consumeClickRegistrator).sceneObject));
        return dialog;
    }

    public sealed record Context(FirstIapGiftView firstIapGiftView);
}

[Original("Prefabs/Menus/ShopFirstIapGiftMenu")]
public sealed class ShopFirstIapGiftMenu : FirstIapGiftMenu;

public sealed class FirstIapGiftCardWidget : KelvoBehavior
{
    private Text _messageText;
    private UiInputClickRegistrator _infoClickRegistrator;
    private UiInputClickRegistrator _shopClickRegistrator;
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _consumeClickRegistrator;
    /// <summary>
    /// Kept from Prepare because Refresh is told only isReached, yet has to choose between the shop
    /// and close buttons.
    /// </summary>
    private bool _needBackButton;

    public IClickRegistrator infoClickRegistrator => _infoClickRegistrator;
    public IClickRegistrator shopClickRegistrator => _shopClickRegistrator;
    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator consumeClickRegistrator => _consumeClickRegistrator;

    public void Prepare(FirstIapGiftView view)
    {
        _needBackButton = view.needBackButton;
        Refresh(view.isReached);
    }

    public void Refresh(bool isReached)
    {
        _messageText.text = Texts.Get(isReached ? "FirstIapGiftReached" : "FirstIapGiftPromise");
        // Exactly one of these three buttons is on: consume when the gift is reached, else close
        // if a back button is needed, else shop. The info button stays as it is in each case.
        _shopClickRegistrator.sceneObject.SetActive(!isReached && !_needBackButton);
        _closeClickRegistrator.sceneObject.SetActive(!isReached && _needBackButton);
        _consumeClickRegistrator.sceneObject.SetActive(isReached);
    }

    protected override Node Build() => Column(
        Text("FirstIapGiftInfoTitle", DialogTitle),
        Text("", Message).As(out _messageText),
        Buttons(
            BigButton(Quiet, "FirstIapGiftInfo").As(out _infoClickRegistrator),
            BigButton(Start, "FirstIapGiftShop").As(out _shopClickRegistrator),
            BigButton(Other, "FirstIapGiftClose").As(out _closeClickRegistrator),
            BigButton(Receive, "FirstIapGiftCollect").As(out _consumeClickRegistrator))).Stretch().Spacing(Space.Cards);
}
