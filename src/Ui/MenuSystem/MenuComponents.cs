using Orvex;
using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Ui.MenuSystem;

/// <summary>Does the visible work of a menu: shows, hides, stashes and sorts it.</summary>
public abstract class BaseActivityMenuComponent : KelvoBehavior
{
    public abstract IShowingMenuComponent showingMenuComponent { get; }
    public abstract IHidingMenuComponent hidingMenuComponent { get; }
    public abstract IStashingMenuComponent stashingMenuComponent { get; }
    public abstract IUnStashingMenuComponent unStashingMenuComponent { get; }
    public abstract ICanvasOrderChangerMenuComponent canvasOrderChangerMenuComponent { get; }

    public abstract void Construct();
}

public interface IShowingMenuComponent
{
    /// <summary>Finished when the show animation has ended.</summary>
    IAsyncOperation StartProcess(int sortOrder);

    void ExecuteImmediately(int sortOrder);
}

public interface IHidingMenuComponent
{
    /// <summary>Finished when the hide animation has ended.</summary>
    IAsyncOperation StartProcess();

    void ExecuteImmediately();
}

/// <summary>Switches a shown menu off; it stays as it is until it is switched on again.</summary>
public interface IStashingMenuComponent
{
    void ExecuteImmediately();
}

public interface IUnStashingMenuComponent
{
    void ExecuteImmediately();
}

public interface ICanvasOrderChangerMenuComponent
{
    void SetSortOrder(int sortOrder);
}
