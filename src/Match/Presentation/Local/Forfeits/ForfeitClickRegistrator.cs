using Common.Ui.Buttons;
using Client.Core.Menus;
using Orvex;

namespace Client.Core.Forfeits;

/// <summary>A click asks whether the player really wants to give up.</summary>
public sealed class ForfeitClickRegistrator : KelvoBehavior
{
    protected override void OnStarted()
    {
        var dialogName = ForfeitParts.dialogName;
        var click = GetOrAdd<UiInputClickRegistrator>();
        click.SetOnClick(() =>
        {
            CoreMenuMangerStaticContainer.instance?.ShowDialog(dialogName);
            click.ResetClicked();
        });
    }
}
