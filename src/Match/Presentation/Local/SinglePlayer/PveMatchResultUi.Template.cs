using Art.Theme;
using Orvex;
using Ui.Templates;
using static Client.Core.Menus.DialogParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.SinglePlayer;

partial class PveMatchResultUi
{
    private const float Width = 760;

    protected override Node Build()
    {
        var root = Menu(
            Column(
                Part(Rarity.Epic, "trophy", "PveWin", "PveWinText").As(out SceneObject win),
                Part(Rarity.Beginner, "cue", "PveLose", "PveLoseText").As(out SceneObject lose),
                Buttons(
                    Button(Quiet, "PveExit").Style(BilliardUi.Does(Exit)),
                    Button(Start, "PveRestart").Style(BilliardUi.Does(Restart))))
            .Padding(Space.Margin).Spacing(Space.Cards).On(new Paper(), true).Width(Width).Fit(false).At(Anchor.Center));
        _winGos = [win];
        _loseGos = [lose];
        return root;
    }

    private static Node Part(Rarity color, string icon, string titleKey, string textKey) =>
        Column(
            PictureField(color, Icon(icon, 190)).Width(Width - 2 * Space.Margin).Height(240),
            Text(titleKey, DialogTitle), Text(textKey, Message).Style(Centered)).Spacing(Space.Row);
}
