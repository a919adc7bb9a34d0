/*
 * Shows a dialog for a feature that is still closed. Prepare takes the mode and the needed points
 * from the context, picks the picture, looks up two texts by the mode's name and puts the number
 * into a text pattern. It writes to nodes that Build creates, so Build has to come first.
 */
using Art.Theme;
using Common.Localization;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.UI.LockedByTotalClubPoints;

/// <summary>Says what a feature is, and with how many club points it opens.</summary>
[Original("Prefabs/Menus/LockedByTotalClubPointsMenu")]
public sealed class LockedByTotalClubPointsMenu : ClosableMenu, IMenu<LockedByTotalClubPointsMenu.Context>
{
    private UiInputClickRegistrator _closeBottomClickRegistrator;
    private TextLocalization _lockedByTotalClubPointsText;
    private Image _picture;
    private Text _titleText;
    private Text _modeText;

    /// <summary>
    /// The member names are part of the text keys in Prepare, so renaming one means renaming its
    /// texts too: MiniGames leads to LockedMiniGamesTitle and LockedMiniGamesText.
    /// </summary>
    public enum LockedMode
    {
        Seasons = 0,
        HustlerQuest = 1,
        MiniGames = 2,
        Events = 3,
    }

    public IClickRegistrator closeBottomClickRegistrator => _closeBottomClickRegistrator;

    public void Prepare(Context context)
    {
        // Events has no arm of its own; it gets the compass through the default, as would a mode
        // added later.
        _picture.sprite = Art.Icons.Icons.Sprite(context.lockedMode switch
        {
            LockedMode.Seasons => "season card",
            LockedMode.HustlerQuest => "map",
            LockedMode.MiniGames => "wheel",
            _ => "compass",
        });
        _titleText.text = Texts.Get($"Locked{context.lockedMode}Title");
        _modeText.text = Texts.Get($"Locked{context.lockedMode}Text");
        _lockedByTotalClubPointsText.Format(context.requiredTotalClubPoints);
    }

    public override void ShowExample()
    {
        Prepare(new(9, LockedMode.MiniGames));
        base.ShowExample();
    }

    protected override Node Build() => PictureDialog(
        Rarity.Rare, Stack(Icon("wheel", 260).As(out _picture), Icon("lock", 120).At(Anchor.BottomRight, Space.Cards, -Space.Cards)),
        Text("", DialogTitle).As(out _titleText),
        Text("", Message).As(out _modeText),
        ListRow(Icon("trophy", 56), Pattern("LockedByClubPoints", Strong, out _lockedByTotalClubPointsText)).Align(Anchor.Left).Flex(),
        Buttons(Button(Other, "LockedClose").As(out _closeBottomClickRegistrator)));

    public sealed record Context(int requiredTotalClubPoints, LockedMode lockedMode);
}
