namespace Client.Ui.Views.Shop.Currency;

public enum TabMode
{
    Soft = 50,
    Hard = 100,
}
