/*
 * Shows a player's avatar with the level on its corner, and the name beside it. The name has two
 * stacked texts, plain and honey-coloured, and Show activates the one that fits isPremium. Build
 * binds the widgets that Show fills.
 */
using Art.Theme;
using Common.Core.Pool8.UI;
using Common.Ui.Views;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Hud;

/// <summary>Heads all that a dialog tells about a player.</summary>
public sealed class PlayerHeading : KelvoBehavior
{
    private Text _basicName;
    private Text _premiumName;
    private ProfileAvatarWidget _avatarWidget;
    private AccountProgressLevelWidget _accountProgressLevelWidget;

    public void Show(string name, bool isPremium, ProfileAvatarView avatar, long levelIndex, SceneObject? levelBackground)
    {
        // Both texts get the name, so the inactive one can't keep that of an earlier player.
        _basicName.text = _premiumName.text = name;
        _basicName.sceneObject.SetActive(!isPremium);
        _premiumName.sceneObject.SetActive(isPremium);
        _avatarWidget.Prepare(avatar);
        _accountProgressLevelWidget.Prepare(levelIndex, levelBackground);
    }

    /// <summary>
    /// The level badge is shifted 8 to the right and 4 down from the corner of the 112-wide
    /// picture.
    /// </summary>
    protected override Node Build() => Row(
            Box(New(out _avatarWidget).Fill(), New(out _accountProgressLevelWidget).At(Anchor.BottomRight, 8, -4).Size(40, 40)).Size(112, 112),
            Stack(
                Parts.Text("", Parts.Title).With<Text>(static name => name.showsTags = true).As(out _basicName),
                Parts.Text("", Parts.Title).With<Text>(static name =>
                {
                    // Applies to both texts, so a name reads the same whether or not the player is
                    // premium.
                    name.showsTags = true;
                    name.color = Palette.honey.ToColor();
                }).As(out _premiumName)))
        .Spacing(Space.Cards);
}
