using Orvex;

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
