namespace QuarnMobile.Ui.MenuSystem;

/// <summary>Switches a shown menu off; it stays as it is until it is switched on again.</summary>
public interface IStashingMenuComponent
{
    void ExecuteImmediately();
}
