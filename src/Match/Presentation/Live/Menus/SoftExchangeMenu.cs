/*
 * Tells the player how many coins are missing and what they cost in gems. Prepare writes both
 * amounts and sets the buy button's state, while callers listen to the registrators to close the
 * menu or carry out the purchase. The menu neither works out the price nor checks the balance.
 */
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets.Prices;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;

namespace Common.Core.Pool8.UI;

/// <summary>Offers coins that the player lacks for gems.</summary>
public sealed partial class SoftExchangeMenu : BaseMenu, IMenu<SoftExchangeMenu.Context>, IClosable
{
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _closeBackgroundClickRegistrator;
    private UiInputClickRegistrator _purchaseClickRegistrator;
    private ButtonFace _purchaseButtonFace;
    private TextLocalization _lackText;
    private HardCurrencyPriceWidget _hardCurrencyPriceWidget;

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator closeBackgroundClickRegistrator => _closeBackgroundClickRegistrator;
    public IUiInputClickRegistrator purchaseClickRegistrator => _purchaseClickRegistrator;

    public void Prepare(Context context)
    {
        _lackText.Format(context.softLackingAmount);
        _hardCurrencyPriceWidget.SetPriceWithFormat(new HardCurrencyPriceView { amount = context.hardPriceAmount });
        // The caller's flag alone decides this; hardPriceAmount isn't compared with anything here.
        // The face is set on each call, so it can also turn back on.
        _purchaseButtonFace.isOff = !context.haveEnoughHard;
    }

    public override void ShowExample()
    {
        Prepare(new Context { softLackingAmount = 250, hardPriceAmount = 5, haveEnoughHard = true });
        base.ShowExample();
    }

    public class Context
    {
        public long softLackingAmount;
        public long hardPriceAmount;

        /// <summary>Without them the button is off.</summary>
        public bool haveEnoughHard;
    }
}
