namespace QuarnMobile.Ui.MenuSystem;

/// <summary>Can be used again after the menu was unstashed.</summary>
public sealed class HandleStashMenuHandler<T>(T menu) : BaseMenuHandler<T>(menu) where T : BaseMenu
{
    public void Reset() => ResetInternal();
}
