using Common.Ui.Buttons;
using Orvex;

namespace Client.Core.Menus;

/// <summary>A click does what the back key does.</summary>
public sealed class CloseDialogButtonUi : KelvoBehavior
{
    protected override void OnCreated()
    {
        var click = GetOrAdd<UiInputClickRegistrator>();
        click.SetOnClick(() =>
        {
            engine.PressBack();
            click.ResetClicked();
        });
    }
}
