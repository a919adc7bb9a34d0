using Art.Theme;
using Client.Core.Menus;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using TextFormatting;
using static Client.Core.Menus.DialogParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Dialogs;

/// <summary>Offers the coins that the player lacks for gems.</summary>
[Original("Prefabs/Menus/Panels/" + PanelName)]
public sealed class CoreSoftCurrencyBuyerMenu : KelvoBehavior, IExample
{
    private const string PanelName = "CoreSoftExchangePanel";
    private const float Width = 1200;

    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _backgroundCloseClickRegistrator;
    private UiInputClickRegistrator _purchaseButtonClickRegistrator;
    private Text _softLackText;
    private Text _priceLockedText;
    private Text _priceUnlockedText;
    private SceneObject _lockedButtonGo;
    private bool _isMenuActive;
    private Context _currentContext = null!;

    public void Fill(Context context)
    {
        _isMenuActive = true;
        _currentContext = context;
        _softLackText.text = Texts.Get("ExchangeChipsLack", Shortening.Perform(context.softLack));
        _priceLockedText.text = _priceUnlockedText.text = CurrencyHelpers.FormatPrice(Currency.Hard, Position.Prefix, context.hardPrice);
        _lockedButtonGo.SetActive(!context.haveEnoughHard);
        _purchaseButtonClickRegistrator.sceneObject.SetActive(context.haveEnoughHard);
    }

    public void ShowExample() => Fill(new(250, 5, true, static () => { }));

    protected override Node Build() => MatchPanel(Width, out _closeClickRegistrator, out _backgroundCloseClickRegistrator,
        NoticeContent(Palette.Of(Rarity.Common), "coins 4", "ExchangeChipsTitle",
            Text("", Message).As(out _softLackText),
            Buttons(
                BigButton(Quiet, "ExchangeBuy", Text("", ButtonNumber).As(out _priceLockedText)).As(out _lockedButtonGo),
                BigButton(Pay, "ExchangeBuy", Text("", ButtonNumber).As(out _priceUnlockedText)).As(out _purchaseButtonClickRegistrator))));

    protected override void OnUpdate()
    {
        if (_isMenuActive && _purchaseButtonClickRegistrator.isClicked)
        {
            _currentContext.purchase();
            Hide();
        }
        else if (_isMenuActive && (_closeClickRegistrator.isClicked || _backgroundCloseClickRegistrator.isClicked))
        {
            Hide();
        }
        _purchaseButtonClickRegistrator.ResetClicked();
        _closeClickRegistrator.ResetClicked();
        _backgroundCloseClickRegistrator.ResetClicked();
    }

    private void Hide()
    {
        _isMenuActive = false;
        CoreMenuMangerStaticContainer.instance?.HidePanel(PanelName);
    }

    public sealed record Context(long softLack, long hardPrice, bool haveEnoughHard, Action purchase);
}
