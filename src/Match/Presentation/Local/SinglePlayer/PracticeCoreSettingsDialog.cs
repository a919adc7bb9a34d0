using Client.Core.Dialogs;
using Orvex;
using static Ui.Templates.Parts;

namespace Client.Core.SinglePlayer;

[Original("Prefabs/Menus/Dialogs/PracticeCoreSettingsDialog")]
public sealed class PracticeCoreSettingsDialog : CoreSettingsDialog
{
    protected override Node BuildWaysOut() => Buttons(
        Button(Quiet, "PveExit").Style(BilliardUi.Does(BilliardUi.ExitToMainMenu)),
        Button(Start, "PveRestart").Style(BilliardUi.Does(BilliardUi.RestartLevel)));
}
