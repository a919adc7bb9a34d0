namespace QuarnMobile.Ui.MenuSystem;

/// <summary>Lets a flow put the menu of the flow above it aside while it shows its own.</summary>
public interface IStashMenuPoxy
{
    void Stash();

    void UnStash();
}
