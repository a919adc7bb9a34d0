using Client.Core.Menus;
using Common.Core.Pool8Match;
using Common.Ui.Buttons;
using Orvex;
using static Ui.Templates.Parts;

namespace Client.Core.Forfeits;

/// <summary>What both dialogs about giving up share.</summary>
internal static class ForfeitParts
{
    public const float Width = 760;

    public static string dialogName => Billiard8Pool.instance.parameters.context.forfeit switch
    {
        ClubMatchForfeit => ForfeitConfirmUi.DialogName,
        WinStreakMatchForfeit => WinStreakForfeitUi.DialogName,
        _ => throw new InvalidOperationException("Unhandled Billiard8Pool IForfeit Context"),
    };

    public static Node Choice(out UiInputClickRegistrator forfeitClick) => Buttons(
        Button(Danger, "Forfeit").As(out forfeitClick),
        Button(Other, "KeepPlaying").With<CloseDialogButtonUi>());

    public static void Confirm(UiInputClickRegistrator forfeitClick) => forfeitClick.SetOnClick(() =>
    {
        Billiard8Pool.instance.Forfeit();
        forfeitClick.ResetClicked();
    });
}
