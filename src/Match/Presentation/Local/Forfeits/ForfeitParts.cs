using Art.Theme;
using Client.Core.Menus;
using Common.Core.Pool8Match;
using Common.Ui.Buttons;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Forfeits;

/// <summary>What the dialogs about giving up share: the loss speaks louder than the button.</summary>
public static class ForfeitParts
{
    public const float Width = 760;

    /// <summary>Its icons are 70 high.</summary>
    public static readonly TextStyle Loss = Number with { size = 56 };

    public static string dialogName => Billiard8Pool.instance.parameters.context.forfeit switch
    {
        ClubMatchForfeit => ForfeitConfirmUi.DialogName,
        WinStreakMatchForfeit => WinStreakForfeitUi.DialogName,
        _ => throw new InvalidOperationException("Unhandled Billiard8Pool IForfeit Context"),
    };

    public static Node Losses(params Node[] losses) => Row(losses).Style(Well).Padding(Space.Cards, Space.Row).Spacing(Space.Margin).Flex();

    public static Node Choice(out UiInputClickRegistrator forfeitClick) => Buttons(
        Button(Danger, "Forfeit").As(out forfeitClick),
        Button(Other, "KeepPlaying").With<CloseDialogButtonUi>());

    public static void Confirm(UiInputClickRegistrator forfeitClick) => forfeitClick.SetOnClick(() =>
    {
        Billiard8Pool.instance.Forfeit();
        forfeitClick.ResetClicked();
    });
}
