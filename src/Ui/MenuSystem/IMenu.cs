namespace QuarnMobile.Ui.MenuSystem;

/// <summary>A menu that shows without being told anything.</summary>
public interface IMenu
{
    void Prepare();
}

/// <summary>A menu that is filled from a context each time before it shows.</summary>
public interface IMenu<in TContext>
{
    void Prepare(TContext context);
}
