using Art.Theme;
using Client.Core.Menus;
using Common.Core.Ui.Tutorial.Character;
using Orvex;
using static Client.Core.Menus.DialogParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.IntroTutorial;

/// <summary>Someone who says what the lesson is about, or praises the player after it.</summary>
public abstract class CoreTutorialDialog(string key, Rarity color, TutorialCharacterWidget.AnimationType pose) : KelvoBehavior
{
    private const float Width = 1200;
    private const float PictureWidth = 440;

    private TutorialCharacterWidget _character;

    protected override Node Build() => Menu(
        Growing(Row(
            PictureField(color, New(out _character).Scale(PictureWidth / TutorialCharacterWidget.Size)).Width(PictureWidth).Height(PictureWidth),
            Column(
                Text($"{key}Title", DialogTitle),
                Text($"{key}Text", Message),
                Buttons(BigButton(Start, $"{key}Button").With<CloseDialogButtonUi>()))
            .Padding(Space.Margin, Space.Padding).Spacing(Space.Cards).Align(Anchor.Left).Flex())
        .Padding(Space.Row).On(new Paper(), true).Width(Width).Fit(false)));

    protected override void OnStarted() => _character.ShowCharacter(pose);
}
